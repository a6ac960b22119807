import { device } from '../../platform/device'
import { settings } from '../../settings'
import { joinAddress } from '../../utils/addresses'
import { currentToken, secureStorage } from './deviceStorage'
import { setServerClock } from '../../utils/serverClock'
import { fetchUncached } from './fetchUncached'

/** The body of every REST reply. */
export type RestEnvelope<Data = unknown> = { succeeded: boolean; msg: string; data: Data }

/** Request timeout in milliseconds. */
export const ANSWER_TIME = 30_000

export type Query = Record<string, string | number | boolean>

/**
 * No response, an HTTP error, or a body that is not JSON. The message names the path only: the
 * query, headers and bodies hold private data.
 */
export class TransportFailure extends Error {
  constructor(
    path: string,
    readonly status?: number,
  ) {
    super(`${path}: ${status ?? 'no answer'}`)
  }
}

/**
 * HTTP headers carry Latin letters only: a device model, id or town with other characters would make
 * every request fail.
 */
const latin = (text: string) => text.normalize('NFD').replace(/[^ -~]/g, '')

export const deviceHeaders = async () => ({
  'App-Version': device.appVersion || '1',
  'Os-Version': device.osName,
  'Device-Type': latin(device.model),
  'Device-OS': device.osName,
  'Device-Id': latin(await device.id()),
})

/** Tokens and language are read for each request, so that a change applies from the next one on. */
async function requestHeaders() {
  const [token, lang, address, ip, ofDevice] = await Promise.all([
    currentToken(),
    secureStorage.get('lang'),
    secureStorage.get('address'),
    secureStorage.get('ip'),
    deviceHeaders(),
  ])
  return {
    ...ofDevice,
    Authorization: `Bearer ${token}`,
    'x-locale': lang === 'ar' ? '2' : '1',
    Location: latin(`${ip ?? ''}${address ?? 'Amman'}`),
    Accept: 'Application/json',
  }
}

async function request<Body>(method: string, path: string, query?: Query, body?: unknown) {
  const search = query ? `?${new URLSearchParams(Object.entries(query).map(toText))}` : ''
  const headers = await requestHeaders()
  const { response, text } = await fetchUncached(
    joinAddress(settings.API_URL, path + search),
    ANSWER_TIME,
    {
      method,
      headers: body === undefined ? headers : { ...headers, 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    },
  ).catch(() => {
    throw new TransportFailure(path)
  })
  setServerClock(response.headers.get('date'))
  if (!response.ok) throw new TransportFailure(path, response.status)
  try {
    return JSON.parse(text) as Body
  } catch {
    // The parser's own error would quote the reply.
    throw new TransportFailure(path, response.status)
  }
}

const toText = ([name, value]: [string, Query[string]]): [string, string] => [name, String(value)]

/**
 * Sends every request to the middleware, and rejects with a `TransportFailure`. Screens and
 * services don't use it directly: services are declared with `defineService.ts` and return an
 * `Answer`.
 */
export const httpClient = {
  get: <Body = RestEnvelope>(path: string, query?: Query) => request<Body>('GET', path, query),
  post: <Body = RestEnvelope>(path: string, body: unknown) =>
    request<Body>('POST', path, undefined, body),
  put: <Body = RestEnvelope>(path: string, body: unknown) =>
    request<Body>('PUT', path, undefined, body),
  delete: <Body = RestEnvelope>(path: string, body: unknown) =>
    request<Body>('DELETE', path, undefined, body),
}
