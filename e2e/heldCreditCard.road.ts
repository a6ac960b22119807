import type { Page } from '@playwright/test'
import { everywhere } from './everywhere'
import { authorise } from './pay'
import { expect, road } from './road'
import type { Sandbox } from './sandbox'
import { signIn } from './signIn'

const number = '0790000001'
const card = {
  CardNumber: '5412750091845532',
  ExpiryDate: `12/${(new Date().getFullYear() + 3) % 100}`,
  NameOnCard: 'LEILA HADDAD',
  Status: 'Active' as const,
  Program: '012',
}

const expected = [/ERR_EMPTY_RESPONSE|500/]

async function giveCard(sandbox: Sandbox) {
  const creditCardApplication = {
    status: 'Approved' as const,
    submittedAt: new Date().toISOString(),
    cardType: 'Standard' as const,
    limit: 1000,
  }
  await sandbox.patch({ wallets: { [number]: { creditCards: [card], creditCardApplication } } })
}

/** Opens the card from the home page, whose list of cards gets lost: the press asks for it again. */
async function openCard(page: Page, sandbox: Sandbox) {
  await giveCard(sandbox)
  await sandbox.rule({ name: 'VQ_CC_CardsList', http: 500 })
  await signIn(page, sandbox)
  await page.getByRole('button', { name: 'Credit Card' }).first().click()
}

everywhere(
  'a credit card is repaid with a suggested or a typed amount',
  async ({ start, sandbox }) => {
    await giveCard(sandbox)
    const holder = await start()
    await signIn(holder, sandbox)
    await holder.see('Home')
    await holder.open('EmptyCards', { isCreditCardScreen: true })
    await holder.see('30.0%')
    await holder.tap(/Pay the minimum due amount/)
    await expect.poll(() => holder.read('Amount')).toBe('35.000')
    await holder.type('Amount', '200.5')
    await holder.tap('Pay Now')
    await holder.tap('Pay')
    await authorise(holder)
    await holder.see('Success')
    const { balance, cardFiles } = (await sandbox.state()).wallets[number]!
    expect(balance).toBe(1_050_250)
    expect(cardFiles[card.CardNumber]!.credit.paid).toBe(200_500)
  },
)

road('a credit card has limits of its own, a history and statements', async ({ open, sandbox }) => {
  const page = await open('en', { expected })
  await openCard(page, sandbox)
  await expect(page.getByText('30.0%')).toBeVisible()
  // Lost answers hide no limits. Without the card's credit limit they can only be lowered or switched off.
  await sandbox.rule({ name: 'VQ_CC_GetCardFullInfo', http: 500 })
  await sandbox.rule({ name: 'VQ_CC_GetContactlessLimit', http: 500 })
  await page.getByRole('tab', { name: 'Manage card' }).click()
  const machines = page.getByRole('switch', { name: 'Set ATM limits' })
  await machines.click()
  await expect(machines).not.toBeChecked()
  await expect(machines).toBeDisabled()
  await page.getByRole('link', { name: 'Retry' }).click()
  await machines.click()
  await expect(machines).toBeChecked()
  await page.getByRole('button', { name: /point of sale/ }).click()
  await page.getByRole('textbox', { name: /point of sale/ }).fill('150.5')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('150.5 JOD')).toBeVisible()
  const limit = async () =>
    (await sandbox.state()).wallets[number]!.cardFiles[card.CardNumber]!.limits[0]
  await expect.poll(limit).toMatchObject({ MaxAmount: '150.500', AmountType: '200.000' })
  await page.getByRole('slider', { name: /point of sale/ }).press('ArrowRight')
  await expect
    .poll(async () => (await sandbox.requests('VQ_CC_SetCardlimits')).at(-1)!.params)
    .toMatchObject({ MaxAmount: '155.00' })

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
  const view = page.getByRole('button', { name: 'View statement' })
  await expect(view).toBeVisible()
  // The page of a message scrolls in a low window.
  await page.setViewportSize({ width: 390, height: 420 })
  await page.mouse.move(195, 300)
  await page.mouse.wheel(0, 500)
  await expect(view).toBeInViewport({ ratio: 1 })
})

road('the PIN of a credit card can be viewed with the CVV', async ({ open, sandbox }) => {
  const page = await open('en', { expected })
  await openCard(page, sandbox)
  await page.getByRole('tab', { name: 'Manage card' }).click()
  await page.getByRole('button', { name: 'Manage PIN' }).click()
  await page.getByRole('button', { name: 'View PIN' }).click()
  await page.getByRole('textbox', { name: /Code/ }).pressSequentially('532')
  await page.getByRole('button', { name: 'View', exact: true }).click()
  await expect(page.getByText('4826')).toBeVisible()
})
