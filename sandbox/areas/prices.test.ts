import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { demo, openTestClient } from '../testClient'

let client: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  client = await openTestClient()
})
afterAll(() => client.close())
beforeEach(async () => {
  await client.reset()
  await client.signIn()
})

const balance = async () => (await client.state()).wallets[demo.number]!.balance
const setTariff = (code: string, fee: number, share: number) =>
  client.send('PATCH', 'sandbox/state', { tariff: { [code]: { fee, share } } })
const request = {
  Amount: '12.500',
  BParty: '0790000003',
  RecieverRecordID: '604121',
  RequestID: '60412',
}
const bill = { BillerCode: '101', BillingNo: '0104482193', ServiceType: 'Electricity' }

test.each([
  [
    'a money request, after the quote for another transfer',
    async () => {
      const transfer = { TransID: '205', Amount: '12.500', BParty: '0790000003' }
      await client.private('CalcTransFeesWithPromo', { ...transfer, PromoCode: 'RUDAZA1' })
      await client.private('RudazaTransferForRequesterPOST', request)
      return 12_500
    },
  ],
  [
    'a bill with a percentage',
    async () => {
      await setTariff('billNetwork', 100, 20)
      const { Data } = await client.private('eFawateercomBillInquiry', bill)
      const due = Data.find(({ key }: { key: string }) => key === 'dueAmnt').value
      await client.private('eFawateercomPostpaidPayment', { ...bill, PaidAmt: due })
      return Math.round(Number(due) * 1000)
    },
  ],
  [
    'cash that is paid in',
    async () => {
      await setTariff('202', 500, 0)
      const { Data: code } = await client.private('VQ_InitiateCashOPTPOST', {
        Operation: '200',
        Amount: '50',
      })
      await client.send('POST', 'sandbox/cash', { code })
      return -49_500
    },
  ],
])('%s costs what was shown', async (_, pay) => {
  const before = await balance()
  expect(before - (await pay())).toBe(await balance())
})

test('a voucher isn’t sold at a price that wasn’t shown', async () => {
  const [voucher] = (await client.state()).digitalVouchers.vouchers
  const before = await balance()
  const order = { DenominationID: voucher!.denominationId, Voucher_final_Price: '0.5' }
  expect(await client.private('VQ_MRPurchaseWithPromo', order)).toMatchObject({ Response: 0 })
  expect(await balance()).toBe(before)
})

test('an applicant without a wallet may ask for an alias', async () => {
  await client.reset()
  const ask = (Alias: string) =>
    client.public('VQ_IsAliasUsed', { MSISDN: '0791112223', Alias, LanguageID: '1' })
  expect(await ask('NEWBIE1')).toMatchObject({ Response: 0, Msg: 'This alias is free.' })
  expect(await ask('LEILAH')).toMatchObject({ Msg: 'Somebody else has this alias.' })
})
