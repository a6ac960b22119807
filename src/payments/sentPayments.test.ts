import { expect, test, vi } from 'vitest'
import { setSecureWalletID } from '../services/core/deviceStorage'
import { sealedStore } from '../store/sealedStore'
import type { Payment } from './descriptor'
import { sentPayments } from './sentPayments'

const records = vi.hoisted(() => new Map<string, unknown>())
vi.mock('../platform/secureStore/vault', () => ({
  withVault: (work: (vault: unknown) => unknown) => work({}),
  readRecord: async (_: unknown, name: string) => records.get(name),
  changeRecords: async (_: unknown, change: (all: unknown) => void) =>
    change({ put: (text: unknown, name: string) => records.set(name, text) }),
}))

test('payments that a tab with version 1.0.0 goes on sending are known', async () => {
  await setSecureWalletID('0790000001')
  const formerTab = sealedStore('paymentsUnderWay')
  const payment = {} as Payment
  for (const known of [['1'], ['1', '2']]) {
    // It finds an empty list each time, since this release moves the payments to another store.
    const sent = { holder: '0790000001', messageId: known.at(-1), payment }
    await formerTab.set(JSON.stringify([sent]))
    await sentPayments.trySaving()
    expect(await formerTab.get()).toBeNull()
    expect((await sentPayments.ofHolder()).map(({ messageId }) => messageId)).toEqual(known)
  }
})
