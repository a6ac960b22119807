import { afterAll, beforeAll, expect, test } from 'vitest'
import { demo, openTestClient } from '../testClient'

let client: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  client = await openTestClient()
})
afterAll(() => client.close())

test('a cash code works once, before it expires, and only with a sufficient balance', async () => {
  await client.reset()
  await client.signIn()
  const patch = (state: object) => client.send('PATCH', 'sandbox/state', state)
  await patch({ wallets: { [demo.number]: { balance: 600_250 } } })
  const ask = async (Operation: string, Amount: string) =>
    (await client.private('VQ_InitiateCashOPTPOST', { Operation, Amount })).Data as string
  const use = async (code: string) => {
    await client.send('POST', 'sandbox/cash', { code })
    return (await client.state()).wallets[demo.number]!.balance
  }
  const out = await ask('201', '400')
  const other = await ask('201', '400')
  expect(await use(out)).toBe(200_000)
  expect([await use(out), await use(other)]).toEqual([200_000, 200_000])

  const [brought, late] = [await ask('200', '50'), await ask('200', '50')]
  const endsAt = new Date(0).toISOString()
  await patch({ cashCodes: { [late]: { endsAt } } })
  expect([await use(brought), await use(late)]).toEqual([250_000, 250_000])
})
