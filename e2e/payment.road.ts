import type { Page } from '@playwright/test'
import type { Payment } from '../src/payments/descriptor'
import { authorise } from './pay'
import { expect, road, shot } from './road'
import { home, signIn } from './signIn'

const MAIN = '0790000001'
const OTHER = '0790000002'

const transfer = (amount: string): Payment => ({
  paymentType: 'Money Transfer',
  IsPromoCode: true,
  FavoriteData: { type: '1', searchValue: OTHER },
  MoneyTransferData: {
    recipient: OTHER,
    amount,
    note: 'Dinner on Thursday',
    destination: { Value: 'ZAVADIV0', Txt: 'Rudaza' },
    purpose: { Value: '1108', Txt: 'Gift' },
  },
})

/** Opens the payment as a form does that has everything it needs. */
const hand = (page: Page, dataToProcess: Payment) =>
  page.evaluate((params) => phone.navigate('PaymentScreen', params), { dataToProcess })

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

road('a transfer is paid as its summary says', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await hand(page, transfer('25.250'))
  await expect(button(page, 'Pay')).toBeVisible()
  await shot(page, 'summary')
  await button(page, 'Pay').click()
  await shot(page, 'authorise')
  await authorise(page)
  await expect(page.getByRole('dialog', { name: 'Success' })).toBeVisible()
  await shot(page, 'paid')
  await button(page, 'Done').click()
  await expect(home(page)).toBeVisible()
  const { wallets } = await sandbox.state()
  expect(wallets[MAIN]!.balance).toBe(1_225_500)
})
