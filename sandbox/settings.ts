import { readSettings } from '../scripts/settings'

/** The settings of the client's build. */
export const settings: Record<string, string | undefined> = readSettings()

/** The path of a URL. A URL without a host means this server. */
const pathOf = (address = '/') =>
  new URL(address || '/', 'http://sandbox').pathname.replace(/\/*$/, '/')

export const apiPath = pathOf(settings.API_URL)
export const contentPath = pathOf(settings.APP_URL)
