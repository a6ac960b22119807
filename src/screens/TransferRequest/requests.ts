import dayjs from 'dayjs'
import type { TextKey } from '../../i18n'
import type { MoneyRequestItem } from '../../services/moneyRequests'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { toFils } from '../../utils/amounts'
import { dayText, writtenDay } from '../../utils/dates'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { contains } from '../../utils/search'
import type { Filter } from '../../shared/listFilter'

export const isGroup = ({ RequestType }: MoneyRequestItem) => RequestType === 'Group Request'

export const isSentBy = ({ SenderWalletID }: MoneyRequestItem, walletId?: string) =>
  getMobileNumber(SenderWalletID) === walletId

/** It asks for so much. Otherwise the payer chooses. */
export const isFixed = ({ RequestAmount }: MoneyRequestItem) => toFils(RequestAmount) !== 0

/** The number of the other side: who was asked by the holder, or who asks the holder. */
export const otherSide = (request: MoneyRequestItem, walletId?: string) =>
  getMobileNumber(
    isSentBy(request, walletId)
      ? request.ReceiversList[0]?.ReceiverWalletID
      : request.SenderWalletID,
  )

/** Shared bills are asked back with the negative amount of their payment. */
export const absolute = (amount = '') => Math.abs(toFils(amount) || 0)

type Standing = { color: string; closed: TextKey; answer: TextKey; member: TextKey }

const standing = (color: string, closed: TextKey, answer: TextKey, member = closed): Standing => ({
  color,
  closed,
  answer,
  member,
})
const paid = standing(AppColors.green, 'RequestMoney.Confirmed', 'RequestMoney.Accept')
const removed = standing(
  AppColors.errorRed,
  'RequestMoney.Declined',
  'RequestMoney.Reject',
  'RequestMoney.Deleted',
)

/**
 * How somebody who was asked stands to a request: in a list of closed requests, as the answer in its
 * details, and among the members of a group.
 */
const standings: Record<string, Standing> = {
  Pending: standing(
    ink.soft,
    'RequestMoney.Closed',
    'RequestMoney.Pending',
    'RequestMoney.Pending',
  ),
  Confirmed: paid,
  Paid: paid,
  Accept: paid,
  Expired: standing(ink.soft, 'RequestMoney.Expired', 'RequestMoney.Reject'),
  Decline: standing(AppColors.errorRed, 'RequestMoney.Declined', 'RequestMoney.Reject'),
  Block: standing(AppColors.errorRed, 'RequestMoney.Block', 'RequestMoney.Reject'),
  Delete: removed,
  Deleted: removed,
}
export const standingOf = (status = '') =>
  Object.hasOwn(standings, status) ? standings[status]! : removed

export const isPaid = (status?: string) => standingOf(status) === paid
export const isTakenOff = (status: string) => ['Delete', 'Deleted'].includes(status)

/** Of a closed request, whoever asked a group sees what became of all of it. */
export const isWhole = (request: MoneyRequestItem, walletId?: string) =>
  isGroup(request) && isSentBy(request, walletId)

export const paidBy = (members: MoneyRequestItem['ReceiversList']) =>
  members.reduce((sum, member) => sum + absolute(member.ReceiverPaidAmount), 0)

/** What became of a closed request. */
export function outcomeOf(request: MoneyRequestItem, walletId?: string) {
  const { ReceiversList: members, RequestAmount } = request
  if (!isWhole(request, walletId)) return standingOf(members[0]?.ReceiverRecordStatus)
  // One who paid doesn't settle it for the others, and closing takes off those who have not.
  const isSettled = isFixed(request)
    ? paidBy(members) >= absolute(RequestAmount)
    : members.every((member) => isPaid(member.ReceiverRecordStatus))
  return standingOf(isSettled ? 'Paid' : 'Pending')
}

/** The one form in which these dates come: lists have hundreds of them. */
function day(text: string) {
  const date = dayjs(text, 'M/D/YYYY hh:mm:ss A', 'en')
  return date.isValid() ? date : undefined
}

/** "05 Mar 2024", in English in both languages. */
export function dayTitle(text: string) {
  const read = day(text)
  return read ? writtenDay(read) : '-'
}

const pickedDay = (text: string) => dayjs(text, 'DD/MM/YYYY', 'en', true)

function isWithin(text: string, from: string, to: string) {
  const date = day(text)
  const isLate = from && date?.isBefore(pickedDay(from), 'day')
  const isEarly = to && date?.isAfter(pickedDay(to), 'day')
  return !!date && !isLate && !isEarly
}

/** Of open requests: between two days, of one kind, the oldest first. */
export function filterOpen(requests: MoneyRequestItem[], { from, to, ticked }: Filter) {
  const kind = ticked.find((tick) => tick.endsWith('Request'))
  const kept = requests.filter(
    ({ RequestType, StartDate }) =>
      (!kind || RequestType === kind) && (!(from && to) || isWithin(StartDate, from, to)),
  )
  return ticked.includes('oldToNew') ? byStart(kept) : kept
}

export const byStart = (requests: MoneyRequestItem[]) => {
  const times = new Map(requests.map((one) => [one, day(one.StartDate)?.valueOf() ?? 0]))
  return [...requests].sort((one, other) => times.get(one)! - times.get(other)!)
}

/** Of closed requests: by what became of them, and up to today or from a month ago on. */
export const filterClosed = (
  requests: MoneyRequestItem[],
  { from, to, ticked }: Filter,
  walletId?: string,
) =>
  requests.filter((request) => {
    const { EntryDate } = request
    const outcome = outcomeOf(request, walletId)
    if (ticked.length && !ticked.some((status) => standingOf(status) === outcome)) return false
    if (!from && !to) return true
    const monthAgo = dayjs().subtract(1, 'month').add(1, 'day')
    return isWithin(EntryDate, from || dayText(monthAgo), to || dayText(dayjs()))
  })

/** By the number and the name of the other side, and by the kind. */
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
