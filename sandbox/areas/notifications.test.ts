import { afterAll, beforeAll, expect, test } from 'vitest'
import { daysAgo } from '../times'
import { demo, openTestClient } from '../testClient'
import type { Notice } from './notifications'

let client: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  client = await openTestClient()
  await client.reset()
  await client.signIn()
  const notice = (reqId: string, kind: Notice['kind'], days: number): Notice => ({
    reqId,
    kind,
    at: daysAgo(days),
    title: { english: 'News', arabic: 'خبر' },
    description: { english: '', arabic: '' },
    isRead: false,
  })
  const notifications = [
    notice('today', '1', 0.5),
    notice('week', '3', 5),
    notice('month', '2', 20),
    notice('old', '3', 60),
  ]
  await client.send('PATCH', 'sandbox/state', { wallets: { [demo.number]: { notifications } } })
})
afterAll(() => client.close())

const all = {
  Sort: 'Descedning',
  startDate: null,
  endDate: null,
  FilterofOptions: 0,
  NotificationType: '',
  language: 1,
}
const send = (path: string, record: Record<string, unknown>) =>
  client.post(`Notifications/${path}`, record)
const inbox = async (filter: object = {}) => {
  const { data } = await send('GetNotificationsWithFilter', { ...all, ...filter })
  return data as { reqId: string; title: string; isRead: boolean }[]
}
const day = (days: number) => daysAgo(days).slice(0, 10)

test.each([
  [{}, ['today', 'week', 'month', 'old']],
  [{ Sort: 'Ascending' }, ['old', 'month', 'week', 'today']],
  [{ NotificationType: '3' }, ['week', 'old']],
  [{ FilterofOptions: 1 }, ['today']],
  [{ FilterofOptions: 2 }, ['today', 'week']],
  [{ FilterofOptions: 3 }, ['today', 'week', 'month']],
  [{ FilterofOptions: 4, startDate: day(25), endDate: day(3) }, ['week', 'month']],
])('filters and sorts the inbox by %j', async (filter, ids) => {
  expect((await inbox(filter)).map(({ reqId }) => reqId)).toEqual(ids)
})

test('messages stay read or deleted, and a payment adds one', async () => {
  await send('UpdateNotificationsNew', { notificationsToUpdate: ['week', 'old'] })
  await send('DeleteNotificationsNew', { requestId: ['today', 'old'] })
  const payment = { BParty: '0790000002', Amount: '3.5', rcvParticipantID: 'ZAVADIV0' }
  await client.private('RudazaGenericTransfer', payment)
  const rows = await inbox({ language: 2 })
  expect(rows).toMatchObject([
    { title: 'حوالة مالية', isRead: false },
    { reqId: 'week', isRead: true },
    { reqId: 'month', isRead: false },
  ])
  const { totalofNotification } = await client.get('Notifications/GetCountNotifications')
  expect(totalofNotification).toBe(2)
})
