import dayjs from 'dayjs'
import type { TextKey } from '../../i18n'
import type { MoneyRequestItem } from '../../services/moneyRequests'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { toFils } from '../../utils/amounts'
import { dayText, formatEnglishDay, jordanNow } from '../../utils/dates'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { contains } from '../../utils/search'
import type { Filter } from '../../shared/listFilter'

export const isGroup = ({ RequestType }: MoneyRequestItem) => RequestType === 'Group Request'

export const isSentBy = ({ SenderWalletID }: MoneyRequestItem, walletId?: string) =>
  getMobileNumber(SenderWalletID) === walletId

/** Whether the request has a fixed amount. Otherwise the payer chooses it. */
export const isFixed = ({ RequestAmount }: MoneyRequestItem) => toFils(RequestAmount) !== 0

/** The number of the other side: the receiver of a sent request, the sender of a received one. */
export const otherSide = (request: MoneyRequestItem, walletId?: string) =>
  getMobileNumber(
    isSentBy(request, walletId)
      ? request.ReceiversList[0]?.ReceiverWalletID
      : request.SenderWalletID,
  )

/** Requests that split a paid bill have negative amounts, like the payment itself. */
export const absolute = (amount = '') => Math.abs(toFils(amount))

type StatusDisplay = { color: string; closed: TextKey; answer: TextKey; member: TextKey }

const display = (
  color: string,
  closed: TextKey,
  answer: TextKey,
  member = closed,
): StatusDisplay => ({
  color,
  closed,
  answer,
  member,
})
const paid = display(AppColors.green, 'RequestMoney.Confirmed', 'RequestMoney.Accept')
const removed = display(
  AppColors.errorRed,
  'RequestMoney.Declined',
  'RequestMoney.Reject',
  'RequestMoney.Deleted',
)
/** For statuses that the server adds later. */
const unknown = display(
  AppColors.errorRed,
  'RequestMoney.Declined',
  'RequestMoney.Reject',
  'RequestMoney.Pending',
)

/**
 * How a receiver's status is shown: in the list of closed requests, as the answer in a request's details,
 * and in the list of a group's members.
 */
const displays: Record<string, StatusDisplay> = {
  Pending: display(ink.soft, 'RequestMoney.Closed', 'RequestMoney.Pending', 'RequestMoney.Pending'),
  Confirmed: paid,
  Paid: paid,
  Accept: paid,
  Expired: display(ink.soft, 'RequestMoney.Expired', 'RequestMoney.Reject'),
  Decline: display(AppColors.errorRed, 'RequestMoney.Declined', 'RequestMoney.Reject'),
  Block: display(AppColors.errorRed, 'RequestMoney.Block', 'RequestMoney.Reject'),
  Delete: removed,
  Deleted: removed,
}
export const displayOf = (status = '') =>
  Object.hasOwn(displays, status) ? displays[status]! : unknown

export const isPaid = (status?: string) => displayOf(status) === paid
export const isRemoved = (status: string) => ['Delete', 'Deleted'].includes(status)

/** Whether the holder sent this request to a group, and so sees its overall outcome. */
export const isOwnGroup = (request: MoneyRequestItem, walletId?: string) =>
  isGroup(request) && isSentBy(request, walletId)

export const paidBy = (members: MoneyRequestItem['ReceiversList']) =>
  members.reduce((sum, member) => sum + (absolute(member.ReceiverPaidAmount) || 0), 0)

/** How the outcome of a closed request is shown. */
export function outcomeOf(request: MoneyRequestItem, walletId?: string) {
  const { ReceiversList: members, RequestAmount } = request
  if (!isOwnGroup(request, walletId)) return displayOf(members[0]?.ReceiverRecordStatus)
  // Compares the amounts, since closing a request removes the members who haven't paid.
  const asked = absolute(RequestAmount)
  const isSettled = asked
    ? paidBy(members) >= asked
    : members.every((member) => isPaid(member.ReceiverRecordStatus))
  return displayOf(isSettled ? 'Paid' : 'Pending')
}

/** Parses the server's only date format for requests: guessing the format is too slow for long lists. */
function day(text: string) {
  const date = dayjs(text, 'M/D/YYYY hh:mm:ss A', 'en')
  return date.isValid() ? date : undefined
}

/** "05 Mar 2024", in English in both languages. */
export function dayTitle(text: string) {
  const read = day(text)
  return read ? formatEnglishDay(read) : '-'
}

/** "05/03/2024" */
export function dayFigures(text: string) {
  const read = day(text)
  return read ? dayText(read) : '-'
}

const pickedDay = (text: string) => dayjs(text, 'DD/MM/YYYY', 'en', true)

function isWithin(text: string, from: string, to: string) {
  const date = day(text)
  const isLate = from && date?.isBefore(pickedDay(from), 'day')
  const isEarly = to && date?.isAfter(pickedDay(to), 'day')
  return !!date && !isLate && !isEarly
}

/** Filters open requests by date and kind, and sorts them if the holder chose that. */
export function filterOpen(requests: MoneyRequestItem[], { from, to, ticked }: Filter) {
  const kind = ticked.find((tick) => tick.endsWith('Request'))
  const kept = requests.filter(
    ({ RequestType, StartDate }) =>
      (!kind || RequestType === kind) && (!(from && to) || isWithin(StartDate, from, to)),
  )
  return ticked.includes('oldToNew') ? byStart(kept) : kept
}

const byStart = (requests: MoneyRequestItem[]) => {
  const times = new Map(requests.map((one) => [one, day(one.StartDate)?.valueOf() ?? 0]))
  return [...requests].sort((one, other) => times.get(one)! - times.get(other)!)
}

/** The newest day first, and within a day the earliest request first. */
export function byDay(requests: MoneyRequestItem[]) {
  const days = new Map(
    requests.map((one) => [one, day(one.StartDate)?.startOf('day').valueOf() ?? 0]),
  )
  return byStart(requests).sort((one, other) => days.get(other)! - days.get(one)!)
}

/** Filters closed requests by outcome and date. The period defaults to the month up to today. */
export const filterClosed = (
  requests: MoneyRequestItem[],
  { from, to, ticked }: Filter,
  walletId?: string,
) =>
  requests.filter((request) => {
    const { EntryDate } = request
    const outcome = outcomeOf(request, walletId)
    if (ticked.length && !ticked.some((status) => displayOf(status) === outcome)) return false
    if (!from && !to) return true
    const monthAgo = jordanNow().subtract(1, 'month').add(1, 'day')
    return isWithin(EntryDate, from || dayText(monthAgo), to || dayText(jordanNow()))
  })

/** Searches the other side's number and name, and the kind of request. */
export function search(
  requests: MoneyRequestItem[],
  text: string,
  walletId: string | undefined,
  nameOf: (number: string) => string | undefined,
) {
  if (!text) return requests
  return requests.filter((request) => {
    const number = otherSide(request, walletId)
    const group = isGroup(request) && request.RequestName
    return contains([request.RequestType, group, number, nameOf(number)], text)
  })
}
