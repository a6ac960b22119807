import { expect, type Page } from '@playwright/test'
import { holderOf, type Holder, type HolderOrPage, type Wanted } from './holder'

/** Confirms a payment with the PIN, on a page that says what it is for. */
export async function authorise(driver: HolderOrPage, pin = '2580', subject?: Wanted) {
  const holder = holderOf(driver)
  await holder.tap('PIN Code')
  if (subject) await holder.see(subject)
  for (const key of pin) await holder.tap(key)
}

/** Pays from the summary, and returns the message about the success. */
export async function pay(page: Page) {
  await page.getByRole('button', { name: 'Pay', exact: true }).click()
  await authorise(page)
  const success = page.getByRole('dialog', { name: 'Success' })
  await expect(success).toBeVisible()
  return success
}

/** Pays from the summary, and closes the message about the success. */
export async function payAndLeave(holder: Holder, subject?: Wanted) {
  await holder.tap('Pay')
  await authorise(holder, undefined, subject)
  await holder.see('Success')
  await holder.tap('Done')
}
