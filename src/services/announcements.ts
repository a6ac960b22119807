import { isRTL } from '../i18n'
import { accepted, httpClient, type RestEnvelope } from './httpClient'
import { languageID } from './core/languageID'

/** One page of an announcement. */
export type Slide = { image: string; title: string; description: string }
export type ImageNotice = { id: string | number; image: string }

/** What is not accepted is no news. */
const newsOf = async <Data>(call: Promise<RestEnvelope<Data | null>>) =>
  (await accepted(call))?.data ?? undefined

export const GetPublish = () =>
  newsOf<Slide[]>(
    httpClient.post('Notifications/GetPublish', { requestObj: { isLanguage: isRTL() ? 2 : 1 } }),
  )

/** The id of the announcement that is out now. */
export const CheckPublish = () =>
  newsOf<string | number>(httpClient.get('Notifications/CheckThePublishDate'))

export const CheckPublishDateImagePopUp = () =>
  newsOf<ImageNotice>(
    httpClient.post('Notifications/CheckThePopUp', { requestObj: { language: languageID() } }),
  )

/** How many notifications wait unread; nothing when it can't be told. */
export const GetNotificationCount = () =>
  httpClient
    .get<{ totalofNotification: number | string }>('Notifications/GetCountNotifications')
    .then(
      (reply) => reply.totalofNotification,
      () => undefined,
    )
