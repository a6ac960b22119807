import type { Page } from '@playwright/test'
import { cameraBefore } from './fakeCamera'
import { pay } from './pay'
import { expect, road, shot } from './road'
import type { Sandbox } from './sandbox'
import { home, signIn } from './signIn'

const MAIN = '0790000001'
const CODE = 'RUDAZA*RAINBOW*T-02*40817'

road.use(cameraBefore(CODE))

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

/** What left the wallet last, in fils, and where it went. */
async function lastPayment(sandbox: Sandbox) {
  const [last] = (await sandbox.state()).wallets[MAIN]!.transactions
  const { amount, party, place, note } = last!
  return { amount, party, place: typeof place === 'string' ? place : place.english, note }
}

road('a merchant is paid by the code on the till', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await page.getByRole('tab', { name: 'Scan Code' }).click()
  await expect(page.getByLabel('Merchant Name')).toHaveValue('RAINBOW')
  await expect(page.getByLabel('Amount')).toHaveValue('3.250')
  await page.getByLabel('Note').fill('Two coffees')
  await shot(page, 'merchant')
  await button(page, 'Next').click()
  await (await pay(page)).getByRole('button', { name: 'Done' }).click()
  await expect(home(page)).toBeVisible()
  expect(await lastPayment(sandbox)).toEqual({
    amount: -3250,
    party: 'RAINBOW',
    place: 'Rainbow Coffee',
    note: 'Two coffees',
  })
})
