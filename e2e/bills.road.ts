import type { Page } from '@playwright/test'
import { pay } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'

const MAIN = '0790000001'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const popup = (page: Page, name: string) => page.getByRole('dialog', { name })

/** Signs in and opens the bills. */
async function start(open: (language?: 'en' | 'ar') => Promise<Page>, sandbox: Sandbox) {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await openBills(page)
  return page
}
async function openBills(page: Page) {
  await page.evaluate(() => phone.open('zivozezov://paybills'))
  await expect(page.getByRole('heading', { name: 'My Bills' })).toBeVisible()
}

/** Pays, and goes home by way of the receipt where there is one. */
async function payAndLeave(page: Page) {
  await (await pay(page)).getByRole('button', { name: 'Done' }).click()
  await button(page, 'Done').or(home(page)).first().waitFor()
  if (await button(page, 'Done').isVisible()) await button(page, 'Done').click()
  await expect(home(page)).toBeVisible()
}

/** What left the wallet last, in fils, and for which number. */
async function lastPayment(sandbox: Sandbox) {
  const { amount, party } = (await sandbox.state()).wallets[MAIN]!.transactions[0]!
  return [amount, party]
}

road(
  'a bill is found by its biller, and is no longer due once it is paid',
  async ({ open, sandbox }) => {
    const page = await start(open, sandbox)
    await shot(page, 'menu')
    await button(page, 'E-fawateercom').click()
    await shot(page, 'categories')
    await page.getByRole('tab', { name: 'Phone and internet' }).click()
    await button(page, 'Barq Fibre').click()
    await shot(page, 'services')
    await button(page, 'Fibre subscription').click()
    await page.getByLabel('Billing number').fill('12')
    await button(page, 'Inquiry').click()
    await expect(popup(page, 'Inquiry Error')).toContainText('not known to the biller')
    await popup(page, 'Inquiry Error').getByRole('button', { name: 'Done' }).click()
    await page.getByLabel('Billing number').fill('064651230')
    await shot(page, 'inquiry')
    await button(page, 'Inquiry').click()
    await shot(page, 'summary')
    await payAndLeave(page)
    const paid = await lastPayment(sandbox)
    expect(paid).toEqual([expect.any(Number), '064651230'])

    await openBills(page)
    await button(page, 'Search').click()
    await page.getByRole('textbox', { name: 'Search' }).fill('FIBRE')
    await shot(page, 'search')
  },
)
