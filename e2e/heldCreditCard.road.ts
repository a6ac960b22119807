import type { Page } from '@playwright/test'
import { authorise } from './pay'
import { expect, road } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'

const number = '0790000001'
const card = {
  CardNumber: '5412750091845532',
  ExpiryDate: `12/${(new Date().getFullYear() + 3) % 100}`,
  NameOnCard: 'LEILA HADDAD',
  Status: 'Active' as const,
  Program: '012',
}

async function openCard(page: Page, sandbox: Sandbox) {
  await sandbox.patch({ wallets: { [number]: { creditCards: [card] } } })
  await signIn(page, sandbox)
  await home(page).waitFor()
  await page.evaluate(() => phone.navigate('EmptyCards', { isCreditCardScreen: true }))
}

road('a credit card is repaid with a suggested or a typed amount', async ({ open, sandbox }) => {
  const page = await open()
  await openCard(page, sandbox)
  await expect(page.getByText('30.0%')).toBeVisible()
  await page.getByRole('radio', { name: /Pay the minimum due amount/ }).click()
  await expect(page.getByRole('textbox', { name: 'Amount' })).toHaveValue('35')
  await page.getByRole('textbox', { name: 'Amount' }).fill('200.5')
  await page.getByRole('button', { name: 'Pay Now' }).click()
  await page.getByRole('button', { name: 'Pay', exact: true }).click()
  await authorise(page)
  await expect(page.getByRole('dialog', { name: 'Success' })).toBeVisible()
  const { balance, cardFiles } = (await sandbox.state()).wallets[number]!
  expect(balance).toBe(1_050_250)
  expect(cardFiles[card.CardNumber]!.credit.paid).toBe(200_500)
})

road('a credit card has limits of its own, a history and statements', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
  await openCard(page, sandbox)
  await expect(page.getByText('30.0%')).toBeVisible()
  // The highest limits depend on the card's credit limit, so without it no limit can be shown.
  await sandbox.rule({ name: 'VQ_CC_GetCardFullInfo', drop: 'before' })
  await page.getByRole('tab', { name: 'Manage card' }).click()
  await page.getByRole('button', { name: 'Retry' }).click()
  await page.getByRole('button', { name: /point of sale/ }).click()
  await page.getByRole('textbox', { name: /point of sale/ }).fill('150.5')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('150.5 JOD')).toBeVisible()
  const limit = async () =>
    (await sandbox.state()).wallets[number]!.cardFiles[card.CardNumber]!.limits[0]
  await expect.poll(limit).toMatchObject({ MaxAmount: '150.500', AmountType: '200.000' })

  await page.getByRole('button', { name: 'History' }).click()
  await page.getByRole('button', { name: /Cashback Rewards/ }).click()
  await expect(page.getByText('2.250 JOD')).toBeVisible()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await page.getByRole('button', { name: 'Back', exact: true }).click()

  await page.getByRole('button', { name: 'SOA' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByText('Please select statement date')).toBeVisible()
  await page.getByRole('button', { name: /Period/ }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByRole('button', { name: 'View statement' })).toBeVisible()
})

road('the PIN of a credit card can be viewed with the CVV', async ({ open, sandbox }) => {
  const page = await open()
  await openCard(page, sandbox)
  await page.getByRole('tab', { name: 'Manage card' }).click()
  await page.getByRole('button', { name: 'Manage PIN' }).click()
  await page.getByRole('button', { name: 'View PIN' }).click()
  await page.getByRole('textbox', { name: /Code/ }).pressSequentially('532')
  await page.getByRole('button', { name: 'View', exact: true }).click()
  await expect(page.getByText('4826')).toBeVisible()
})
