import { createApi, fetchBaseQuery, type BaseQueryFn } from '@reduxjs/toolkit/query'
import type { NoData } from '../services/core/answer'
import { answerOf } from '../services/core/answerOf'
import { openPublicReply } from '../services/core/bridge'
import { getPublicToken } from '../services/core/deviceStorage'
import { EncryptData } from '../services/core/encryption'
import { ANSWER_TIME, deviceHeaders } from '../services/core/httpClient'
import { languageID } from '../services/core/languageID'
import { flag, required, or, messageText, record, text, type Read } from '../services/core/read'
import { GetPublicToken, UNKNOWN_TOKEN } from '../services/core/tokens'
import { settings } from '../settings'
import { joinAddress } from '../utils/addresses'
import { mountLater } from './store'

/** A public service of the middleware. Its parameters are sent unchanged. */
export type Lookup = { apiName: string; params?: object; read: Read<unknown> }

const post = fetchBaseQuery({
  timeout: ANSWER_TIME,
  async prepareHeaders(headers) {
    const own = {
      ...(await deviceHeaders()),
      Authorization: `Bearer ${await getPublicToken()}`,
      'Content-Type': 'application/json',
      'x-locale': languageID(),
    }
    for (const [name, value] of Object.entries(own)) headers.set(name, value)
  },
})

/** Like `withToken`, for these requests: they carry the phone's own token even while a holder is signed in. */
async function send(...request: Parameters<typeof post>) {
  const reply = await post(...request)
  if (reply.error?.status !== UNKNOWN_TOKEN) return reply
  await GetPublicToken()
  return post(...request)
}

const envelope = record({ succeeded: flag, msg: messageText, data: or(text, null) })

const ask: BaseQueryFn<Lookup, unknown, NoData> = async ({ apiName, params, read }, ...context) => {
  const answer = await answerOf(async () => {
    const sent = EncryptData(JSON.stringify({ LanguageID: languageID(), ...params }))
    const requestObj = { method: 'POST', apiName, params: sent, extras: {} }
    const request = {
      url: joinAddress(settings.API_URL, 'MWBridge/Public'),
      method: 'POST',
      body: { requestObj },
    }
    const body = envelope((await send(request, ...context)).data)
    return openPublicReply(body, { read: required(read), success: 'list' })
  })
  return answer.outcome === 'done' ? { data: answer.data } : { error: answer }
}

/**
 * The query cache for lookups that need no sign-in. Its code is as large as the rest of the store,
 * so it loads with the first flow that defines queries on it.
 */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: ask,
  // These lists rarely change, so a page that is opened again can use the cached ones.
  keepUnusedDataFor: 3600,
  tagTypes: [
    'FavoriteContacts',
    'TypeIDsByNationality',
    'AdditionalIDTypes',
    'WorkNature',
    'UsingPurposes',
    'Nationality',
    'listCities',
    'ListofPoisitions',
    'ListofCountries',
  ],
  endpoints: () => ({}),
})

mountLater(api)
