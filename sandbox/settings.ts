import { readSettings } from '../scripts/settings'

/** The build settings, as the client's build has them. */
export const settings: Record<string, string | undefined> = readSettings()

/** The path of an address; one that is a path already stands for this server. */
const pathOf = (address = '/') =>
  new URL(address || '/', 'http://sandbox').pathname.replace(/\/*$/, '/')

export const apiPath = pathOf(settings.API_URL)
export const contentPath = pathOf(settings.APP_URL)
