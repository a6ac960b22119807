import { createApi, fetchBaseQuery, type BaseQueryFn } from '@reduxjs/toolkit/query'
import { done, refused, type NoData } from '../services/core/answer'
import { answerOf } from '../services/core/answerOf'
import { getPublicToken } from '../services/core/deviceStorage'
import { EncryptData } from '../services/core/encryption'
import { ANSWER_TIME, deviceHeaders, joinAddress } from '../services/core/httpClient'
import { languageID } from '../services/core/languageID'
import {
  anything,
  flag,
  required,
  inJson,
  number,
  or,
  messageText,
  record,
  type Read,
} from '../services/core/read'
import { settings } from '../settings'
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

const envelope = record({ succeeded: flag, msg: messageText, data: anything })
const reply = inJson(record({ Response: or(number, 0), Msg: messageText, Data: anything }))

const ask: BaseQueryFn<Lookup, unknown, NoData> = async ({ apiName, params, read }, ...context) => {
  const answer = await answerOf(async () => {
    const sent = EncryptData(JSON.stringify({ LanguageID: languageID(), ...params }))
    const requestObj = { method: 'POST', apiName, params: sent, extras: {} }
    const request = {
      url: joinAddress(settings.API_URL, 'MWBridge/Public'),
      method: 'POST',
      body: { requestObj },
    }
    const { succeeded, msg, data } = envelope((await post(request, ...context)).data)
    if (!succeeded) return refused(msg)
    const { Response, Msg, Data } = reply(data)
    // Some replies with a refusal code contain the list all the same.
    return Response > 0 || Data ? done(required(read)(Data)) : refused(Msg, Response)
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
