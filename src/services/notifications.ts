import { changes, shows } from './core/changes'
import { nonEmptyText, flag, or, record, rows, optionalText, type ReadBy } from './core/read'
import { CrudService, post } from './core/rest'

const notification = record({
  reqId: nonEmptyText,
  title: optionalText,
  date: optionalText,
  description: optionalText,
  isRead: or(flag, false),
})
export type NotificationItem = ReadBy<typeof notification>

/** The filter of the inbox. Names and values are the server's, including its spelling mistakes. */
export type NotificationFilter = {
  Sort: 'Descedning' | 'Ascending'
  /** "DD/MM/YYYY". Ignored unless both dates are set. */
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

const toServerDate = (date: string) => date.split('/').reverse().join('-')

/** All notifications that match the filter. */
export const GetNotifications = shows(
  ['notifications'],
  ({ startDate, endDate, ...filter }: NotificationFilter) => {
    const isPeriod = startDate && endDate
    return CrudService.Create(
      'Notifications/GetNotificationsWithFilter',
      {
        ...filter,
        startDate: isPeriod ? toServerDate(startDate) : null,
        endDate: isPeriod ? toServerDate(endDate) : null,
      },
      rows(notification),
    )
  },
)

/** Marks notifications as read. */
export const UpdateNotifications = changes(['notifications'], (ids: string[]) =>
  post('Notifications/UpdateNotificationsNew', { notificationsToUpdate: ids }),
)

export const DeleteNotifications = changes(['notifications'], (ids: string[]) =>
  CrudService.Create('Notifications/DeleteNotificationsNew', { requestId: ids }),
)
