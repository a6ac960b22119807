import { bareEndpoint, defineArea, endpoint, refuse, reply } from '../define'
import { kinds } from '../kinds'
import { dinars } from '../money'
import type { Transaction, Wallet } from '../state'
import { both, inLanguage, type Both, type Language } from '../texts'
import { clockTime } from '../times'
import { news } from './news'

/** One message in a wallet's inbox. */
export type Notice = {
  reqId: string
  /** "1": transaction, "2": personal message, "3": offer. */
  kind: '1' | '2' | '3'
  at: string
  title: Both
  description: Both
  isRead: boolean
}

declare module '../state' {
  interface Wallet {
    /** Newest first. */
    notifications: Notice[]
  }
}

/** The inbox message about a transaction. */
export function noticeOf({ reference, at, kind, amount, party, place }: Transaction): Notice {
  const sum = dinars(Math.abs(amount))
  const other = (language: Language) => inLanguage(place || party, language)
  const [english, arabic] = [other('english'), other('arabic')]
  const description =
    amount > 0
      ? both(
          `You received ${sum} JOD${english && ` from ${english}`}.`,
          `وصلك ${sum} دينار${arabic && ` من ${arabic}`}.`,
        )
      : both(
          `You paid ${sum} JOD${english && ` to ${english}`}.`,
          `دفعت ${sum} دينار${arabic && ` إلى ${arabic}`}.`,
        )
  const { title } = kinds[kind]
  return { reqId: reference, kind: '1', at, title, description, isRead: false }
}

const DAYS = 45
const UNREAD = 7

const newestFirst = (one: Notice, other: Notice) => Date.parse(other.at) - Date.parse(one.at)

/** Creates the inbox of an active wallet from its transactions and the news. The latest messages are unread. */
function inboxOf({ number, transactions }: Wallet): Notice[] {
  const since = Date.parse(clockTime(DAYS, '00:00'))
  const moves = transactions.filter(({ at }) => Date.parse(at) > since).map(noticeOf)
  const told = news.map(([day, hour, kind, title, description]) => {
    const at = clockTime(day, hour)
    return { reqId: `${number}${day}`, kind, at, title, description, isRead: false }
  })
  return [...moves, ...told]
    .sort(newestFirst)
    .map((notice, index) => ({ ...notice, isRead: index >= UNREAD }))
}

type Filter = {
  Sort: 'Descedning' | 'Ascending'
  startDate: string | null
  endDate: string | null
  /** 0: everything, 1: last day, 2: last week, 3: last month, 4: from `startDate` to `endDate`. */
  FilterofOptions: number
  NotificationType: '' | Notice['kind']
  language: 1 | 2
}

const periods = [0, 1, 7, 30]

/** Start and end of the period that a filter selects. */
function spanOf({ FilterofOptions, startDate, endDate }: Filter) {
  if (Number(FilterofOptions) === 4)
    return [`${startDate}T00:00:00+03:00`, `${endDate}T23:59:59+03:00`].map(Date.parse)
  const days = periods[Number(FilterofOptions)]
  return [days ? Date.now() - days * 86_400_000 : 0, Infinity]
}

const locales = { english: 'en-GB', arabic: 'ar-JO-u-nu-latn' }

const shownDate = (at: string, language: Language) =>
  new Date(at).toLocaleString(locales[language], {
    timeZone: 'Asia/Amman',
    day: 'numeric',
    month: 'short',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  })

export default defineArea({
  seed: ({ wallets }) => ({
    wallets: Object.fromEntries(
      Object.values(wallets)
        .filter(({ profile }) => profile === 'Full')
        .map((wallet) => [wallet.number, { notifications: inboxOf(wallet) }]),
    ),
  }),

  rest: {
    'GET Notifications/GetCountNotifications': endpoint('', ({ wallet }) => {
      const totalofNotification = wallet.notifications.filter(({ isRead }) => !isRead).length
      return reply({ succeeded: true, msg: 'Success', totalofNotification })
    }),

    'POST Notifications/GetNotificationsWithFilter': endpoint(
      'Sort=Descedning|Ascending startDate endDate FilterofOptions=0|1|2|3|4 NotificationType=|1|2|3 language=1|2',
      ({ wallet, params }) => {
        const language = Number(params.language) === 2 ? 'arabic' : 'english'
        const [from = 0, to = 0] = spanOf(params)
        const rows = wallet.notifications
          .filter(({ at, kind }) => {
            const isOfKind = !params.NotificationType || kind === params.NotificationType
            return isOfKind && Date.parse(at) >= from && Date.parse(at) <= to
          })
          .sort(newestFirst)
        if (params.Sort === 'Ascending') rows.reverse()
        return rows.map(({ reqId, at, title, description, isRead }) => ({
          reqId,
          title: title[language],
          date: shownDate(at, language),
          description: description[language],
          isRead,
        }))
      },
    ),

    'POST Notifications/UpdateNotificationsNew': bareEndpoint(
      'notificationsToUpdate',
      ({ wallet, params }) => {
        for (const notice of wallet.notifications)
          if (params.notificationsToUpdate.includes(notice.reqId)) notice.isRead = true
      },
    ),

    'POST Notifications/DeleteNotificationsNew': endpoint('requestId', ({ wallet, params }) => {
      const kept = wallet.notifications.filter(({ reqId }) => !params.requestId.includes(reqId))
      if (kept.length === wallet.notifications.length)
        refuse(both('There is no such notification.', 'لا يوجد مثل هذا الإشعار.'))
      wallet.notifications = kept
    }),
  },
})
