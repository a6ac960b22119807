import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react'
import { languageID } from '../services/core/languageID'
import { getPublicToken } from '../services/core/deviceStorage'
import { deviceHeaders } from '../services/core/httpClient'
import { settings } from '../settings'
import { mountLater } from './store'

/**
 * The query cache for lookups that are open before sign-in. It weighs as much as the rest of the
 * store, so it loads with the first flow that defines queries on it.
 */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: fetchBaseQuery({
    baseUrl: settings.API_URL,
    async prepareHeaders(headers) {
      const own = {
        ...(await deviceHeaders()),
        Authorization: `Bearer ${await getPublicToken()}`,
        'Content-Type': 'application/json',
        'x-locale': languageID(),
      }
      for (const [name, value] of Object.entries(own)) headers.set(name, value)
    },
  }),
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
