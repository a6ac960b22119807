import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { MoneyRequestItem } from '../../services/moneyRequests'
import { noFilter } from '../../shared/listFilter'
import {
  byDay,
  dayTitle,
  filterClosed,
  filterOpen,
  otherSide,
  outcomeOf,
  search,
  displayOf,
} from './requests'

const request = (RequestID: string, date: string, own: Partial<MoneyRequestItem> = {}) =>
  ({
    RequestID,
    EntryDate: date,
    StartDate: date,
    RequestType: 'Individual Request',
    SenderWalletID: '00962790000001',
    ReceiversList: [{ ReceiverWalletID: '00962790000002', ReceiverRecordStatus: 'Paid' }],
    ...own,
  }) as MoneyRequestItem

const answered = (ReceiverRecordStatus: string, sender = '00962790000001') => ({
  SenderWalletID: sender,
  ReceiversList: [{ ReceiverWalletID: '00962790000002', ReceiverRecordStatus }] as never,
})

const all = [
  request('evening', '3/5/2024 09:30:00 PM'),
  request('group', '3/6/2024 12:00:00 AM', {
    RequestType: 'Group Request',
    RequestName: 'Petra',
    ...answered('Decline'),
  }),
  request('old', '10/2/2023 08:00:00 AM', answered('Confirmed', '00962780000003')),
]
const ids = (requests: MoneyRequestItem[]) => requests.map(({ RequestID }) => RequestID).join(' ')

beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 2, 10) }))
afterEach(() => void vi.useRealTimers())

test.each([
  [{}, 'evening group old'],
  [{ from: '01/03/2024', to: '05/03/2024' }, 'evening'],
  [{ from: '06/03/2024', to: '05/03/2024' }, ''],
  [{ from: '01/01/2030' }, 'evening group old'],
  [{ from: '01/01/2030', ticked: ['Group Request'] }, 'group'],
  [{ ticked: ['oldToNew'] }, 'old evening group'],
])('open requests under %o: %s', (filter, expected) =>
  expect(ids(filterOpen(all, { ...noFilter, ...filter }))).toBe(expected),
)

test.each([
  [{ ticked: ['Paid'] }, 'evening old'],
  [{ ticked: ['Decline', 'Block'] }, 'group'],
  [{ from: '06/03/2024' }, 'group'],
  [{ to: '05/03/2024' }, 'evening'],
  [{ from: '01/10/2023', to: '05/03/2024' }, 'evening old'],
])('closed requests under %o: %s', (filter, expected) =>
  expect(ids(filterClosed(all, { ...noFilter, ...filter }))).toBe(expected),
)

test('the newest day is listed first, and its earliest request before the others', () => {
  const morning = request('morning', '3/5/2024 08:00:00 AM')
  expect(ids(byDay([...all, morning]))).toBe('group morning evening old')
})

test.each([
  ['its sender', '0790000001', '10', 'Pending'],
  ['its sender, once all is paid', '0790000001', '5', 'Paid'],
  ['its sender, when the amount is unknown', '0790000001', '', 'Pending'],
  ['a member', '0790000002', '10', 'Paid'],
])('the outcome of a closed group request as shown to %s', (_, walletId, amount, expected) => {
  const members = [
    { ReceiverRecordStatus: 'Paid', ReceiverPaidAmount: '5' },
    { ReceiverRecordStatus: 'Deleted', ReceiverPaidAmount: '0' },
  ]
  const own = {
    RequestType: 'Group Request',
    RequestAmount: amount,
    ReceiversList: members as never,
  }
  const closed = request('group', '3/6/2024 12:00:00 AM', own)
  expect(outcomeOf(closed, walletId)).toBe(displayOf(expected))
})

test('requests are searched by the other side and by their kind', () => {
  const found = (text: string) =>
    ids(search(all, text, '0790000001', (number) => (number === '0780000003' ? 'Sami' : undefined)))
  expect(['sam', '07900', 'GROUP', 'petra', ''].map(found)).toEqual([
    'old',
    'evening group',
    'group',
    'group',
    'evening group old',
  ])
  expect(otherSide(all[2]!, '0790000001')).toBe('0780000003')
  expect(dayTitle(all[0]!.EntryDate)).toBe('05 Mar 2024')
})
