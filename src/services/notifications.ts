import { accepted, httpClient, type RestEnvelope } from './httpClient'

export type NotificationItem = {
  reqId: string
  title: string
  date: string
  description: string
  isRead: boolean
}

/** What the inbox asks for. The names and values are the server's own, its spelling included. */
export type NotificationFilter = {
  Sort: 'Descedning' | 'Ascending'
  /** "DD/MM/YYYY"; only together do they count. */
  startDate: string | null
  endDate: string | null
  /** 0 for all times, else one of `NotificationPeriod`. */
  FilterofOptions: number
  /** Empty for all, else one of `NotificationKind` as text. */
  NotificationType: string
  /** 1 English, 2 Arabic */
  language: 1 | 2
}

export const NotificationKind = { All: 0, Transactions: 1, Offer: 3, Foryou: 2 } as const
export const NotificationPeriod = { Day: 1, Week: 2, Month: 3, Custom: 4 } as const

const toWire = (date: string) => date.split('/').reverse().join('-')

/** The whole list that fits the filter; nothing when it can't be had. */
export async function GetNotifications({ startDate, endDate, ...filter }: NotificationFilter) {
  const isPeriod = startDate && endDate
  const reply = await accepted(
    httpClient.post<RestEnvelope<NotificationItem[] | null>>(
      'Notifications/GetNotificationsWithFilter',
      {
        requestObj: {
          ...filter,
          startDate: isPeriod ? toWire(startDate) : null,
          endDate: isPeriod ? toWire(endDate) : null,
        },
      },
    ),
  )
  return reply && (reply.data ?? [])
}

/** Marks them read. */
export const UpdateNotifications = (ids: string[]) =>
  accepted(httpClient.post('Notifications/UpdateNotificationsNew', { notificationsToUpdate: ids }))

/** Resolves to whether they are gone. */
export const DeleteNotifications = async (ids: string[]) =>
  !!(await accepted(
    httpClient.post('Notifications/DeleteNotificationsNew', { requestObj: { requestId: ids } }),
  ))
