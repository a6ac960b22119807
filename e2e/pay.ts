import { expect, type Page } from '@playwright/test'
import { holderOf, type Holder, type Who } from './holder'

/** Gives the PIN for the payment that is asked about. */
export async function authorise(who: Who, pin = '2580') {
  const holder = holderOf(who)
  await holder.tap('PIN Code')
  for (const key of pin) await holder.tap(key)
}

/** Pays what the summary shows and reads that it was done. */
export async function pay(page: Page) {
  await page.getByRole('button', { name: 'Pay', exact: true }).click()
  await authorise(page)
  const success = page.getByRole('dialog', { name: 'Success' })
  await expect(success).toBeVisible()
  return success
}

/** Pays what the summary shows, and leaves the message that it was done. */
export async function payAndLeave(holder: Holder) {
  await holder.tap('Pay')
  await authorise(holder)
  await holder.see('Success')
  await holder.tap('Done')
}
