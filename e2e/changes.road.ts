import type { Page } from '@playwright/test'
import { samples } from '../src/payments/samples'
import { authorise } from './pay'
import { expect, holdCall, leaveAndReturn, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { enterCode, enterNumber, enterPassword, enterPin, home, signIn } from './signIn'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' })
const LEILA = '0790000001'
const lost = { expected: [/ERR_EMPTY_RESPONSE/] }

async function openRemittance(page: Page) {
  await page.evaluate(() => phone.open('zivozezov://western'))
  await button(page, 'My transactions').click()
  await button(page, /Available/)
    .first()
    .click()
}
async function askToCallBack(page: Page) {
  await button(page, 'Cancel Transfer').click()
  await page.getByText('No longer needed').click()
  await expect(button(page, 'Yes')).toBeVisible()
}
async function callBack(page: Page) {
  await askToCallBack(page)
  await button(page, 'Yes').click()
}

road('a change whose answer is lost shows what became of it', async ({ open, sandbox }) => {
  const page = await open('en', lost)
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await openRemittance(page)
  await expect(page.getByText('Available')).toBeVisible()
  // A link leaves the page, and with it what it asked.
  await askToCallBack(page)
  await openRemittance(page)
  await sandbox.rule({ name: 'VQ_IR_CancelRemittance', drop: 'after' })
  await callBack(page)
  await expect(page.getByText('It may have been done')).toBeVisible()
  await shot(page, 'maybe-cancelled')
  await button(page, 'Done').click()
  await expect(page.getByText('Canceled')).toBeVisible()
  await expect(button(page, 'Cancel Transfer')).toBeHidden()
  await shot(page, 'cancelled')

  // After a lost answer the list of links opens, so that the same link isn't created twice.
  await page.evaluate(() => phone.navigate('AllServices'))
  await button(page, 'Send Pay Me Link').click()
  await page.getByLabel('Mobile number').fill('0785550144')
  await page.getByRole('textbox', { name: 'Amount' }).fill('15')
  await sandbox.rule({ name: 'PayMe/RuzOvErivSendURL', drop: 'after' })
  await button(page, 'Send').click()
  await button(page, 'Done').click()
  await expect(button(page, /0785550144/)).toBeVisible()
})

road('a form whose answer is lost leads to its list', async ({ open, sandbox }) => {
  await sandbox.patch({ wallets: { [LEILA]: { textAlias: '' } } })
  const page = await open('en', lost)
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  const lose = async (name: string, send: string, drop: 'before' | 'after' = 'after') => {
    await sandbox.rule({ name, drop })
    await button(page, send).click()
    await expect(page.getByText('It may have been done')).toBeVisible()
    await button(page, 'Done').click()
  }

  // The page of the code lies between the forms and the list.
  const proveNumber = async (purpose: 'alias' | 'cliq' = 'alias') => {
    const sent = async () => (await sandbox.state()).sentCodes[LEILA]?.[purpose]?.code
    await expect.poll(sent).toBeTruthy()
    await page.getByRole('textbox', { name: 'Code, 4 digits' }).pressSequentially((await sent())!)
  }
  await page.evaluate(() => phone.navigate('CliqManagement'))
  await button(page, 'Add your Alias Name').click()
  await proveNumber()
  await page.getByRole('textbox', { name: 'Alias' }).fill('oldname')
  await lose('VQ_AliasAdd', 'Subscribe')
  await button(page, 'Alias, OLDNAME').click()
  await button(page, 'Edit').click()
  await proveNumber()
  await page.getByRole('textbox', { name: 'EditAlias' }).fill('newname')
  await lose('VQ_AliasChange', 'Save')
  await expect(button(page, 'Alias, NEWNAME')).toBeVisible()
  // No page below lists what changes, so the message leads home.
  await page.evaluate(() => phone.navigate('HomeScreen'))
  await page.evaluate(() => phone.navigate('UnRegisterSendOTP', { ForceUpdate: 'false' }))
  await proveNumber('cliq')
  await sandbox.rule({ name: 'ApplicationUser/RenewToken', drop: 'before' })
  await lose('VQ_CliqServiceUnRegister', 'Verify')
  await expect(home(page)).toBeVisible()
  // The holder's record is lost too, so nobody knows yet whether the wallet has left.
  await page.evaluate(() => phone.navigate('Cliq'))
  await expect(button(page, 'Unsubscribe from CliQ')).toBeHidden()
  await button(page, 'Retry').click()
  await expect(page.getByRole('heading', { name: 'CliQ Registration' })).toBeVisible()

  await page.evaluate(() => phone.open('zivozezov://paybills'))
  for (const name of ['Favorite Bills', 'Add favorite', 'Aqaba Water', 'Water bill'])
    await page.getByRole('button', { name }).click()
  await page.getByLabel('Billing number').fill('77120045')
  await page.getByLabel('Bill name').fill('Sea flat')
  await button(page, 'Inquiry').click()
  await lose('ApplicationUser/AddToFavorite', 'Add favorite')
  await expect(page.getByRole('button', { name: 'Sea flat' })).toBeVisible()

  await page.evaluate(() => phone.navigate('TransferMoneySlackSlackScreen'))
  await page.getByRole('tab', { name: 'IBAN' }).click()
  await button(page, 'Add').click()
  await page.getByRole('textbox', { name: 'IBAN' }).fill('JO94 CAAB 0010 0000 0000 0131 0003 02')
  await page.getByLabel('Nickname').fill('Brother')
  await page.getByLabel('Beneficiary full name in English').fill('Sami Omar Yousef Haddad')
  await page.getByLabel('Address').fill('Zarqa')
  await lose('ApplicationUser/AddToFavorite', 'Save', 'before')
  // The account isn't in the list, and what was typed is still there.
  await button(page, 'Add').click()
  await lose('ApplicationUser/AddToFavorite', 'Save')
  await button(page, 'Edit').click()
  await button(page, 'Brother').click()
  await lose('ApplicationUser/DeleteFromFavorite', 'Remove from list')
  await expect(button(page, 'Brother')).toBeHidden()
  await expect(page.getByRole('dialog')).toBeHidden()

  await page.evaluate(() => phone.navigate('CardsStackScreen'))
  await button(page, 'Add or change a card').click()
  await button(page, 'Link').click()
  const [card] = (await sandbox.state()).looseCards
  await page.getByLabel('Cardholder Name').fill(card!.NameOnCard)
  await page.getByLabel('Customer ID').fill(card!.customerId)
  await page.getByLabel('Last four digits').fill(card!.CardNumber.slice(-4))
  await page.getByLabel('Card Expiry Date').pressSequentially(card!.ExpiryDate.replace('/', ''))
  await lose('VQ_ConfirmCardAssociation', 'Link Card', 'before')
  // The card isn't in the list, and what was typed is still there.
  await button(page, 'Add or change a card').click()
  await button(page, 'Link').click()
  await lose('VQ_ConfirmCardAssociation', 'Link Card')
  await expect(button(page, `Show the card ending in ${card!.CardNumber.slice(-4)}`)).toBeVisible()
})

const transfer = async (page: Page, sandbox: Sandbox) => {
  const dataToProcess = samples['Money Transfer']('25.250', await sandbox.state())
  await page.evaluate((params) => phone.navigate('PaymentScreen', params), { dataToProcess })
  await button(page, 'Pay').click()
  await authorise(page)
}

for (const [what, service, begin] of [
  [
    'a change',
    'VQ_IR_CancelRemittance',
    (page: Page) => openRemittance(page).then(() => callBack(page)),
  ],
  ['a payment', 'RudazaGenericTransfer', transfer],
] as const)
  road(
    `the next holder neither waits for ${what} of the last one nor reads of it`,
    async ({ open, sandbox }) => {
      const page = await open()
      await signIn(page, sandbox)
      await expect(home(page)).toBeVisible()
      const held = holdCall(page, service)
      await begin(page, sandbox)
      const letGo = await held
      await leaveAndReturn(page)
      await button(page, 'Done').click()
      await button(page, 'Switch accounts').click()
      await signIn(page, sandbox, '0790000014')
      await expect(home(page)).toBeVisible()
      await letGo()
      // A message or a notice would come at once.
      await page.waitForTimeout(1000)
      await shot(page, 'next')
      await expect(page.getByRole('dialog')).toBeHidden()
      await expect(page.locator('body')).not.toContainText('25.250')
    },
  )

road(
  'a change is told once the lock has gone, and nobody cancels it',
  async ({ open, sandbox }) => {
    const page = await open()
    await signIn(page, sandbox)
    await expect(home(page)).toBeVisible()
    await openRemittance(page)
    const held = holdCall(page, 'VQ_IR_CancelRemittance')
    await callBack(page)
    const letGo = await held
    await expect(page.getByText('This takes longer than usual')).toBeVisible()
    await shot(page, 'long')
    await expect(button(page, 'Cancel')).toBeHidden()
    await leaveAndReturn(page)
    await button(page, 'Done').click()
    await letGo()
    await enterPassword(page)
    await button(page, 'Done').click()
    await expect(button(page, /Canceled/)).toBeVisible()
  },
)

road(
  'nothing shows the state before a change while its answers are slow',
  async ({ open, sandbox }) => {
    const page = await open()
    await signIn(page, sandbox)
    await expect(home(page)).toBeVisible()
    await page.evaluate(() => phone.navigate('EmptyCards'))
    const other = button(page, 'Show the card ending in 0934')
    await other.dispatchEvent('click')
    await expect(other).toBeHidden()
    const isActive = page.getByRole('switch', { name: 'Activate card' })
    const before = await isActive.isChecked()
    await sandbox.rule({ name: 'RudazaCardsList', delayMs: 8000 })
    await isActive.click()
    await expect(page.getByLabel('Please wait')).toBeVisible()
    await expect(page.getByLabel('Please wait')).toBeHidden({ timeout: 7000 })
    await expect(isActive).toBeHidden()
    await shot(page, 'cards-loading')
    // The chosen card stays chosen.
    await expect(isActive).toBeChecked({ checked: !before })
    await expect(other).toBeHidden()

    await sandbox.rule({ name: 'RudazaBalance', delayMs: 10_000, times: 0 })
    await transfer(page, sandbox)
    await button(page, 'Done').click()
    await expect(button(page, /Balance/)).toHaveAccessibleName(/Loading/)
    await shot(page, 'balance-loading')
    await expect(button(page, /Balance/)).toContainText('1,225.500')
  },
)

road('a sign-in that was cancelled lets nobody in', async ({ open, sandbox }) => {
  const page = await open()
  await enterNumber(page, LEILA)
  await enterPassword(page)
  await enterCode(page, sandbox, LEILA)
  const held = holdCall(page, 'ApplicationUser/Login')
  await enterPin(page)
  const letGo = await held
  await button(page, 'Cancel').click()
  await letGo()
  await enterPin(page)
  await expect(home(page)).toBeVisible()
  const asked = (await sandbox.requests()).map(({ name }) => name)
  // The first request after each sign-in.
  const first = 'VQ_CC_GetRequestsInfo'
  expect(asked.slice(0, asked.lastIndexOf('ApplicationUser/Login'))).not.toContain(first)
})
