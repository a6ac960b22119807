import type { Page, Response } from '@playwright/test'
import type { Payment } from '../src/payments/descriptor'
import { samples } from '../src/payments/samples'
import { authorise } from './pay'
import { expect, holdCall, leaveAndReturn, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { enterPassword, home, signIn, unlock } from './signIn'

const MAIN = '0790000001'

type Open = (language?: 'en' | 'ar', options?: object) => Promise<Page>

/** Signs in and opens the payment screen, as a form does once it is filled in. */
async function start(open: Open, sandbox: Sandbox, dataToProcess: Payment, options?: object) {
  const page = await open('en', options)
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await openPayment(page, dataToProcess)
  return page
}
const openPayment = (page: Page, dataToProcess: Payment) =>
  page.evaluate((params) => phone.navigate('PaymentScreen', params), { dataToProcess })

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const popup = (page: Page, name: string) => page.getByRole('dialog', { name })

async function pay(page: Page, pin = '2580') {
  await button(page, 'Pay').or(button(page, 'Try again')).click()
  await authorise(page, pin)
}

async function done(page: Page, title: string, text: string | RegExp) {
  await expect(popup(page, title)).toContainText(text)
  await shot(page, title)
  await popup(page, title).getByRole('button', { name: 'Done' }).click()
}

const balanceOf = async (sandbox: Sandbox, number = MAIN) =>
  (await sandbox.state()).wallets[number]!.balance

road('a wrong PIN pays nothing, the right one pays once', async ({ open, sandbox }) => {
  const transfer = samples['Money Transfer']('25.250', await sandbox.state())
  const page = await start(open, sandbox, transfer)
  await expect(page.getByText('Khaled Sami Fares Nasser')).toBeVisible()
  await shot(page, 'summary')
  for (const pin of ['1111', '2222']) {
    await pay(page, pin)
    await done(page, 'Invalid pin code', 'Please enter the correct code.')
  }
  await sandbox.rule({ name: 'RudazaGenericTransfer', reply: { Response: 0, Msg: 'Try later' } })
  await pay(page)
  await done(page, 'Operation failed!', 'Try later')
  expect(await balanceOf(sandbox)).toBe(1_250_750)
  await pay(page)
  await done(page, 'Success', 'Your transaction is successfully done')
  await expect(home(page)).toBeVisible()
  expect(await balanceOf(sandbox)).toBe(1_225_500)
  const ids = (await sandbox.requests('RudazaGenericTransfer')).map(({ params }) =>
    String(Object(params).MSGGUID),
  )
  expect(new Set(ids).size).toBe(1)
})

road('a promo code lowers the price until it is removed', async ({ open, sandbox }) => {
  const page = await start(open, sandbox, samples.TopUp('10', await sandbox.state()), {
    phone: { biometrics: { kind: 'fingerprint', answers: ['fail', 'success'] } },
  })
  const code = page.getByLabel('Add Promo Code')
  const total = page.getByText('Total Amount').locator('..')
  for (const [action, price] of [
    ['Apply', '4.8 JOD'],
    ['Remove', '5.8 JOD'],
    ['Apply', '4.8 JOD'],
  ] as const) {
    if (action === 'Apply') await code.fill('RUDAZA1')
    await button(page, action).click()
    await expect(total).toContainText(price)
    await shot(page, action)
  }
  for (const [title, text] of [
    ['You were not recognised', 'use your PIN'],
    ['Success', 'Your transaction'],
  ] as const) {
    await button(page, 'Pay').click()
    await button(page, 'Finger print').click()
    await done(page, title, text)
  }
  expect(await balanceOf(sandbox)).toBe(1_245_950)

  await openPayment(page, samples.TopUp('10', await sandbox.state()))
  await code.fill('OLD')
  await button(page, 'Pay').click()
  await done(page, 'Operation failed!', 'This promo code is not valid.')
  await expect(home(page)).toBeVisible()
})

road('part of a bill is paid, and its payee saved as a favourite', async ({ open, sandbox }) => {
  const page = await start(open, sandbox, {
    ...samples.BillersPostPaid('1', await sandbox.state()),
    IsHaveReceipt: true,
    FavoriteData: { type: '2', searchValue: '0107731046' },
  })
  // No service checks promo codes for this bill, so the code isn't shown as applied before paying.
  await page.getByLabel('Add Promo Code').fill('HELLO')
  await button(page, 'Apply').click()
  await expect(page.getByText('It is checked when you pay.')).toBeVisible()
  await shot(page, 'code')
  await button(page, 'Remove').click()
  await page.getByRole('checkbox', { name: 'Add as Favorite' }).click()
  await button(page, 'Pay').click()
  await expect(page.getByText('Please enter bill name')).toBeVisible()
  await page.getByLabel('Biller Name').fill('The office')
  await button(page, 'Change the amount').click()
  for (const [amount, isRight] of [
    ['-4', false],
    ['41.421', false],
    ['12.5', true],
  ] as const) {
    await page.getByLabel('Amount', { exact: true }).fill(amount)
    if (isRight) break
    await button(page, 'Pay').click()
    await done(page, 'Please enter an amount between', '')
  }
  await shot(page, 'edited')
  await pay(page)
  await done(page, 'Success', 'Your transaction')
  await expect(page.getByRole('heading', { name: 'Payment Receipt' })).toBeVisible()
  await shot(page, 'receipt')
  const isFile = (response: Response) => response.url().endsWith('.pdf')
  const file = page.context().waitForEvent('response', isFile)
  await button(page, 'Open the receipt').click()
  expect((await file).headers()['content-type']).toBe('application/pdf')
  await button(page, 'Done').click()
  await expect(home(page)).toBeVisible()
  expect(await balanceOf(sandbox)).toBe(1_238_250)
  const { favourites } = (await sandbox.state()).wallets[MAIN]!
  expect(favourites.at(-1)).toMatchObject({ billName: 'The office', billerNumber: '0107731046' })
})

for (const drop of ['before', 'after'] as const)
  road(
    `a payment whose connection breaks ${drop} it was made is found again and paid once`,
    async ({ open, sandbox }) => {
      const transfer = samples['Money Transfer']('25.250', await sandbox.state())
      const page = await start(open, sandbox, transfer, { expected: [/MWBridge|ERR_/] })
      await sandbox.rule({ name: 'RudazaGenericTransfer', drop })
      await pay(page)
      await expect(page.getByText('We don’t know yet if this was paid')).toBeVisible()
      await shot(page, 'unknown')

      // After a restart the payment continues under the same message id.
      await page.reload()
      await unlock(page)
      await page.getByRole('link', { name: 'See the payment' }).click()
      await shot(page, 'found again')
      await pay(page)
      await done(page, 'Success', 'Your transaction')
      await expect(home(page)).toBeVisible()
      await expect(page.getByRole('link', { name: 'See the payment' })).toBeHidden()
      expect(await balanceOf(sandbox)).toBe(1_225_500)
    },
  )

road('a lost answer without a message id leads to the history first', async ({ open, sandbox }) => {
  const transfer = samples.IBAN('10', await sandbox.state())
  const page = await start(open, sandbox, transfer, { expected: [/MWBridge|ERR_/] })
  await sandbox.rule({ name: 'VQ_IBANTransfer', drop: 'before' })
  // The page is longer than the window, and its button at the end.
  const size = page.viewportSize()!
  await page.setViewportSize({ width: 390, height: 480 })
  await pay(page)
  await expect(page.getByText('We don’t know yet if this was paid')).toBeInViewport()
  await page.setViewportSize(size)
  await expect(button(page, 'See the history')).toBeVisible()
  await expect(button(page, 'Try again')).toBeHidden()
  // The server may still carry it out.
  await leaveAndReturn(page, 40_000)
  await unlock(page)
  await button(page, 'See the history').click()
  await page.evaluate(() => phone.back())
  await shot(page, 'looked')
  await expect(page.getByText('It may take a minute')).toBeVisible()
  await expect(button(page, 'It was not paid')).toBeHidden()
  await expect(button(page, 'See the history')).toBeVisible()
  await leaveAndReturn(page, 20_000)
  await unlock(page)
  await button(page, 'It was not paid').click()
  await pay(page)
  await done(page, 'Success', 'Your transaction')
  expect(await balanceOf(sandbox)).toBe(1_250_750 - 10_250)

  // After the first payment is settled, an equal one is a new payment.
  await sandbox.rule({ name: 'VQ_IBANTransfer', drop: 'after' })
  await openPayment(page, transfer)
  await page.getByRole('checkbox', { name: 'Add as Favorite' }).click()
  await pay(page)
  await expect(button(page, 'See the history')).toBeVisible()
  await page.reload()
  await unlock(page)
  await sandbox.patch({ wallets: { [MAIN]: { favourites: [] } } })
  await expect(home(page)).toBeVisible()
  await openPayment(page, samples.IBAN('20', await sandbox.state()))
  await page.getByRole('link', { name: 'See the payment' }).click()
  await button(page, 'See the history').click()
  await page.evaluate(() => phone.back())
  await button(page, 'It was paid').click()
  // The payment from whose page it was opened is still there.
  await expect(page.getByText('20.25')).toBeVisible()
  await expect.poll(async () => (await sandbox.state()).wallets[MAIN]!.favourites).toHaveLength(1)
  await openPayment(page, transfer)
  await pay(page)
  await done(page, 'Success', 'Your transaction')
  expect(await balanceOf(sandbox)).toBe(1_250_750 - 3 * 10_250)
})

road('the same transfer in two pages is paid once', async ({ open, sandbox }) => {
  const transfer = samples['Money Transfer']('25.250', await sandbox.state())
  const page = await start(open, sandbox, transfer, { expected: [/MWBridge|ERR_/] })
  const other = await page.context().newPage()
  await other.goto(sandbox.url)
  await popup(other, 'error').getByRole('button', { name: 'Done' }).click()
  await enterPassword(other)
  await expect(home(other)).toBeVisible()
  await openPayment(other, transfer)
  await expect(button(other, 'Pay')).toBeVisible()

  await sandbox.rule({ name: 'RudazaGenericTransfer', drop: 'after' })
  await pay(page)
  await expect(page.getByText('We don’t know yet if this was paid')).toBeVisible()
  await pay(other)
  await expect(other.getByText('We don’t know yet if this was paid')).toBeVisible()
  await shot(other, 'found')
  await pay(other)
  await done(other, 'Success', 'Your transaction')
  expect(await balanceOf(sandbox)).toBe(1_225_500)
})

for (const when of ['in the background', 'locked', 'signed out'])
  road(
    `an outcome that comes while the client is ${when} is shown at the next sign-in`,
    async ({ open, sandbox }) => {
      const transfer = samples['Money Transfer']('25.250', await sandbox.state())
      const page = await start(open, sandbox, transfer, { expected: [/MWBridge|ERR_/] })
      const call = holdCall(page, 'RudazaGenericTransfer')
      await pay(page)
      const answer = await call
      await leaveAndReturn(page, 16_000, async () => {
        if (when !== 'in the background') return
        // Renewing the session for the new balance must not unlock the client.
        const renewed = page.waitForResponse(/RenewToken/)
        await answer()
        await renewed
      })
      await popup(page, 'error').getByRole('button', { name: 'Done' }).click()
      if (when === 'locked') await answer()
      await button(page, 'Switch accounts').click()
      if (when === 'signed out') await answer()
      await page.getByLabel('Wallet ID').waitFor()
      await shot(page, 'switched')
      await expect(popup(page, 'Success')).toBeHidden()

      await signIn(page, sandbox)
      await expect(page.getByText(/25\.250.JOD to Khaled .*it was paid/)).toBeVisible()
      await shot(page, 'told')
      await page.getByRole('link', { name: 'See the payment' }).click()
      await done(page, 'You have already paid this', '25.250')
      await expect(home(page)).toBeVisible()
      await expect(page.getByRole('link', { name: 'See the payment' })).toBeHidden()
      expect(await balanceOf(sandbox)).toBe(1_225_500)
    },
  )

road('a payment whose outcome was never read can be made once more', async ({ open, sandbox }) => {
  const transfer = samples['Money Transfer']('25.250', await sandbox.state())
  const page = await start(open, sandbox, transfer)
  await pay(page)
  await expect(popup(page, 'Success')).toBeVisible()
  await page.reload()
  await unlock(page)
  await expect(home(page)).toBeVisible()
  await openPayment(page, transfer)
  await shot(page, 'before')
  await button(page, 'Pay it once more').click()
  await pay(page)
  await done(page, 'Success', 'Your transaction')
  expect(await balanceOf(sandbox)).toBe(1_200_250)
})

road('what can’t be paid is refused with its reason', async ({ open, sandbox }) => {
  const state = await sandbox.state()
  const page = await start(open, sandbox, samples['Money Transfer']('2001', state))
  await done(page, 'Operation failed!', 'Your limit for one transaction is 2000.000 JOD.')
  await expect(home(page)).toBeVisible()

  await openPayment(page, samples['Money Transfer']('1500', state))
  await sandbox.patch({ wallets: { [MAIN]: { balance: 15_000 } } })
  await pay(page)
  await done(page, 'Operation failed!', 'Your balance is not enough for this payment.')

  await openPayment(page, samples['Cash Out']('20', state))
  await expect(page.getByText('Cash out fees from Voza shops')).toBeVisible()
  await button(page, 'Pay').click()
  await done(page, 'Insufficient funds', '')

  await openPayment(page, samples.ChargeCard('10', state))
  await button(page, 'Pay').click()
  await done(page, 'This payment is not available yet', '')
})
