import { settings } from '../settings'

/** Joins an address and a path with one slash, whether or not the settings or the server wrote it. */
export const joinAddress = (base: string, path: string) =>
  `${base.replace(/\/$/, '')}/${path.replace(/^\//, '')}`

/** The address of the server's pictures, receipts, statements and uploads. */
export const contentAddress = (path: string) => joinAddress(settings.APP_URL, path)
