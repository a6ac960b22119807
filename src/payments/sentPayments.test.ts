import { expect, test, vi } from 'vitest'
import type { Payment } from './descriptor'
import type { SentPayment } from './sentPayments'

const phone = vi.hoisted(() => ({ isFull: false, kept: null as string | null }))
vi.mock('../store/sealedStore', () => ({
  sealedStore: () => ({
    get: async () => phone.kept,
    async set(text: string) {
      if (phone.isFull) throw new Error('database or disk is full')
      phone.kept = text
    },
  }),
}))
vi.mock('../services/core/deviceStorage', () => ({ getSecureWalletID: async () => 'me' }))

async function openTab() {
  vi.resetModules()
  return (await import('./sentPayments')).sentPayments
}
const sent = (messageId: string) =>
  ({ messageId, holder: 'me', payment: {} as Payment }) as SentPayment

test('a tab that could store nothing keeps what other tabs have stored since', async () => {
  const [one, other] = [await openTab(), await openTab()]
  await one.begin(sent('1'), () => false)
  phone.isFull = true
  await one.begin(sent('2'), () => false)
  await one.markRead('1')
  phone.isFull = false
  await other.begin(sent('3'), () => false)
  await one.trySaving()
  const ids = (await other.unread()).map(({ messageId }) => messageId)
  expect(ids).toEqual(['3', '2'])
})
