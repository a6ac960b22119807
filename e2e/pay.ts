import { expect, type Page } from '@playwright/test'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Gives the PIN for the payment that is asked about. */
export async function authorise(page: Page, pin = '2580') {
  await button(page, 'PIN Code').click()
  for (const key of pin) await button(page, key).click()
}

/** Pays what the summary shows and reads that it was done. */
export async function pay(page: Page) {
  await button(page, 'Pay').click()
  await authorise(page)
  const success = page.getByRole('dialog', { name: 'Success' })
  await expect(success).toBeVisible()
  return success
}
