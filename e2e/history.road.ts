import type { Page, Response } from '@playwright/test'
import type { Payment } from '../src/payments/descriptor'
import type { TransactionRecord } from '../src/services/transactions'
import { authorise, pay } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'
import { swipe } from './swipe'

const MAIN = '0790000001'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

async function start(page: Page, sandbox: Sandbox) {
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
}

road(
  'a payment is found in the report of today, its category and its details',
  async ({ open, sandbox }) => {
    const page = await open()
    await sandbox.patch({ wallets: { [MAIN]: { transactions: [] } } })
    await start(page, sandbox)
    const dataToProcess: Payment = {
      paymentType: 'Money Transfer',
      MoneyTransferData: { recipient: '0790000002', amount: '12.5', note: '' },
    }
    await page.evaluate((params) => phone.navigate('PaymentScreen', params), { dataToProcess })
    await (await pay(page)).getByRole('button', { name: 'Done' }).click()

    const refusal = { Response: 0, Msg: 'Try later' }
    await sandbox.rule({ name: 'VQ_GetTransactionHistoryV2', reply: refusal })
    await tab(page, 'Transactions').click()
    await expect(page.getByText('Try later')).toBeVisible()
    // A refused report says nothing about the totals.
    await expect(button(page, /^Deposits — JOD/)).toBeDisabled()
    await button(page, 'Retry').click()
    await expect(button(page, /^Deposits 00\.00 JOD/)).toBeDisabled()
    await button(page, /^Expenses 12\.5 JOD/).click()
    await button(page, /^Transfers 1 Transaction 12\.500 100 %/).click()
    await button(page, /^Money Transfer .* 12\.500 JOD Expenses/).click()
    await expect(page.getByText('1,238.250')).toBeVisible()
    await shot(page, 'details')
  },
)

road(
  'each period shows deposits and expenses, and card payments by merchant group',
  async ({ open, sandbox }) => {
    const page = await open()
    await start(page, sandbox)
    await tab(page, 'Transactions').click()
    for (const [chip, part] of [
      ['This Week', 'Sun'],
      ['This month', 'Week 1'],
      ['3 Months', '[A-Z][a-z]{2}'],
    ] as const) {
      await tab(page, chip).click()
      const bar = button(page, new RegExp(`^${part}: Deposits .*JOD, Expenses`)).first()
      await bar.click()
      await shot(page, chip)
    }
    await button(page, /^Deposits/).click()
    await expect(page.getByText('Total Deposits')).toBeVisible()
    await shot(page, 'deposits')
    await button(page, 'Back').click()

    await button(page, /^Expenses/).click()
    await shot(page, 'expenses')
    await button(page, /^Cards/).click()
    await shot(page, 'cards')
    await button(page, /^Clothing Stores/).click()
    await expect(page.getByRole('heading', { name: 'Clothing Stores' })).toBeVisible()
    await expect(button(page, /^Card Payment \(Local\)/).first()).toBeVisible()
  },
)

road('money from another wallet is returned', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/MWBridge|ERR_/] })
  await start(page, sandbox)
  const askToReturn = async (received: RegExp) => {
    await tab(page, 'Transactions').click()
    await tab(page, '3 Months').click()
    await page.getByRole('link', { name: 'View All' }).click()
    await tab(page, 'Transfers').click()
    await shot(page, 'chips')
    await button(page, received).first().click()
    await button(page, 'Return Payment').click()
    await page.getByRole('radio', { name: 'Paid twice' }).click()
    await shot(page, 'reasons')
    await button(page, 'Next').click()
    await expect(page.getByRole('definition').filter({ hasText: 'Paid twice' })).toBeVisible()
  }
  await askToReturn(/^Money Transfer .* 25 JOD Deposits/)
  const success = await pay(page)
  const { transactions } = (await sandbox.state()).wallets[MAIN]!
  expect(transactions[0]).toMatchObject({ kind: 'Refund', amount: -25_000, party: '0790000003' })

  // The pages behind a return that got no answer show it as soon as the history does.
  await success.getByRole('button', { name: 'Done' }).click()
  await askToReturn(/^Money Transfer .* 15 JOD Deposits/)
  await sandbox.rule({ name: 'VQ_ReturnPayment', drop: 'after' })
  await button(page, 'Pay').click()
  await authorise(page)
  await button(page, 'See the history').click()
  await button(page, /^Money Transfer/)
    .first()
    .click()
  await expect(page.getByText('Is Reversed')).toBeVisible()
  await button(page, 'Back').click()
  await button(page, 'Back').click()
  await expect(button(page, 'It was paid')).toBeVisible()
  await button(page, 'Back').click()
  await expect(page.getByText('Is Reversed').locator('..')).toContainText('Yes')
  await expect(button(page, 'Return Payment')).toBeHidden()
})

road('a statement is created for chosen dates', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
  await start(page, sandbox)
  await tab(page, 'Transactions').click()
  await tab(page, 'Statement Of Account').click()
  await tab(page, 'Custom').click()
  await button(page, 'Download Statement').click()
  await expect(page.getByText('Please select statement date').first()).toBeVisible()
  const picker = page.getByRole('dialog')
  const confirm = () => picker.getByRole('button', { name: 'Confirm' }).click()
  await button(page, /^From/).click()
  // The calendar opens at this month: go back by one.
  await picker.getByRole('button').first().click()
  await confirm()
  await button(page, /^To/).click()
  await confirm()
  await shot(page, 'days')
  await sandbox.rule({ name: 'SOA/Create_SOA', drop: 'before' })
  await button(page, 'Download Statement').click()
  await button(page, 'Done').click()
  await shot(page, 'lost')
  await button(page, 'Download Statement').click()

  const isFile = (response: Response) => response.url().endsWith('.pdf')
  const file = page.context().waitForEvent('response', isFile)
  await button(page, 'View statement').click()
  expect((await file).headers()['content-type']).toBe('application/pdf')
})

road('the classic history is searched and filtered', async ({ open, sandbox }) => {
  const page = await open()
  await start(page, sandbox)
  await page.evaluate(() => phone.navigate('TransactionHistory'))
  await button(page, 'View all transactions').click()
  await expect(page.getByRole('listitem').first()).toBeVisible()
  const [newest, ...older] = (await sandbox.state()).wallets[MAIN]!.transactions
  const transactions = [{ ...newest!, amount: 777_000 }, ...older]
  await sandbox.patch({ wallets: { [MAIN]: { transactions } } })
  await swipe(page, { x: 195, y: 300 }, { x: 195, y: 600 })
  await expect(button(page, /777\.000 JOD/)).toBeVisible()
  const search = page.getByRole('searchbox').or(page.getByPlaceholder('Search'))
  await search.fill('zaytouna')
  await search.press('Enter')
  await expect(button(page, /^QR Payment .* -16\.800 JOD/).first()).toBeVisible()
  await expect(button(page, /^Money Transfer/)).toHaveCount(0)
  await search.fill('')
  await button(page, 'Filter').click()
  await page.getByRole('checkbox', { name: 'Money Transfer' }).click()
  await shot(page, 'filter')
  await button(page, 'Save').click()
  await expect(button(page, /^QR Payment/)).toBeHidden()
  await shot(page, 'list')
  await search.fill('zaytouna')
  await button(page, 'Filter').click()
  await page.getByRole('checkbox', { name: 'Money Transfer' }).click()
  await page.getByRole('checkbox', { name: 'Merchant Credit' }).click()
  await button(page, 'Save').click()
  await expect(page.getByText('Nothing matches your choice')).toBeVisible()
  await expect(search).toHaveValue('')
  await shot(page, 'no-match')
  await button(page, 'Filter').click()
  await button(page, 'Clear filter').click()
  await button(page, 'Save').click()
  await button(page, /^Money Transfer/)
    .first()
    .click()
  await shot(page, 'details')
})

road('an invoice is split among three', async ({ open, sandbox }) => {
  const contacts = [
    { name: 'Rania Khoury', numbers: ['0790000003'] },
    { name: 'Tariq Saleh', numbers: ['0790000004'] },
  ]
  const page = await open('en', { phone: { contacts, permissions: { contacts: 'granted' } } })
  await start(page, sandbox)
  const selectData: TransactionRecord = {
    Description: 'QR Payment',
    EntryDate: '03/14/2026 20:15:00',
    TransactionAmount: '-30.000',
    TransactionReference: '700000001',
    POS: 'Zaytouna Restaurant',
    DestinationMSISDN: '',
    TransNote: '',
  }
  await page.evaluate(
    (params) => phone.navigate('TransactionHistoryScreen', { screen: 'SplitInvoice', params }),
    { selectData },
  )
  await button(page, 'Select contact').click()
  for (const { name } of contacts) await page.getByRole('checkbox', { name }).click()
  await button(page, 'Next').click()
  await expect(page.getByText('10.000 JOD')).toHaveCount(3)
  await button(page, 'Edit Tariq Saleh').click()
  await page.getByLabel('Amount').fill('16')
  await shot(page, 'edited')
  await page.getByRole('link', { name: 'Save' }).click()
  await expect(page.getByText('7.000 JOD')).toHaveCount(2)
  await shot(page, 'shares')
  await button(page, 'Send Request').click()
  await expect(page.getByRole('dialog', { name: 'Success' })).toBeVisible()
  const request = (await sandbox.state()).moneyRequests[0]!
  expect(request.members.map(({ asked }) => asked)).toEqual([7_000, 7_000, 16_000])
})

road('a list of thousands renders only its visible rows', async ({ open, sandbox }) => {
  const page = await open()
  const [row] = (await sandbox.state()).wallets[MAIN]!.transactions
  const transactions = Array.from({ length: 5000 }, (_, index) => ({
    ...row!,
    reference: String(700_000_000 - index),
    amount: -1000 * index,
    at: new Date(Date.now() - index * 1000).toISOString(),
    category: index % 2 ? ('transfer' as const) : ('bills' as const),
  }))
  await sandbox.patch({ wallets: { [MAIN]: { transactions } } })
  await start(page, sandbox)
  await tab(page, 'Transactions').click()
  await tab(page, '3 Months').click()
  await page.getByRole('link', { name: 'View All' }).click()
  await tab(page, 'Bills').click()
  await expect(page.getByRole('listitem').first()).toBeVisible()
  expect(await page.getByRole('listitem').count()).toBeLessThan(150)

  // Back leads to where the list was.
  const far = button(page, / 40 JOD/)
  await far.click()
  await button(page, 'Back').click()
  await expect(far).toBeInViewport()
})
