import { expect, type Page } from '@playwright/test'
import type { Sandbox } from './sandbox'

// The steps of a sign-in in English, by what the holder sees. The demo wallets share their secrets.
const PASSWORD = 'Rudaza@123'
const PIN = '2580'

/** What only a signed-in holder sees. */
export const home = (page: Page) => page.getByRole('tab', { name: 'Home' })

export async function enterNumber(page: Page, number: string) {
  const field = page.getByLabel('Wallet ID')
  // After signing out the field is there already.
  await page.getByRole('link', { name: 'Login' }).or(field).click()
  await field.fill(number)
  await field.press('Enter')
}

export async function enterPassword(page: Page, password = PASSWORD) {
  const field = page.getByLabel('Password', { exact: true })
  await field.fill(password)
  await field.press('Enter')
}

/** The ID and the birth date, for the demo wallet of a number. */
export async function proveIdentity(page: Page, number: string) {
  await page.getByLabel('National ID').fill(`99${number.slice(2)}`)
  await page.getByRole('button', { name: 'Date of Birth' }).click()
  const picker = page.getByRole('dialog')
  await picker
    .getByRole('button', { name: /^\w+ \d{4}$/ })
    .nth(1)
    .click()
  for (const choice of ['1990', 'May', '15 May 1990', 'Done'])
    await picker.getByRole('button', { name: choice, exact: true }).click()
  await page.getByRole('button', { name: /^(Continue|Next)$/ }).click()
}

/** Types the code that was sent to the number last. */
export async function enterCode(page: Page, sandbox: Sandbox, number: string) {
  // By its role, since a field that still lies under a pop-up has none and takes no typing.
  const boxes = page.getByRole('textbox', { name: /^(Code|الرمز), \d / })
  await boxes.waitFor()
  // An earlier code, for something else, may have another length.
  const [length] = /\d/.exec((await boxes.getAttribute('aria-label'))!)!
  await expect
    .poll(async () => (await sandbox.state()).codes[number] ?? '')
    .toHaveLength(Number(length))
  await boxes.pressSequentially((await sandbox.state()).codes[number]!)
}

export async function enterPin(page: Page, pin = PIN) {
  await page.getByRole('heading', { name: 'Wallet PIN code' }).waitFor()
  await page.getByLabel('Code, 4 digits').pressSequentially(pin)
}

export async function choosePin(page: Page, pin: string) {
  await page.getByRole('textbox', { name: 'New wallet PIN code', exact: true }).fill(pin)
  await page.getByRole('textbox', { name: 'Confirm new wallet PIN code' }).fill(pin)
  await page.getByRole('button', { name: 'Confirm' }).click()
}

/** Signs in on a phone that the wallet knows, or on its first. */
export async function signIn(page: Page, sandbox: Sandbox, number = '0790000001') {
  await enterNumber(page, number)
  await enterPassword(page)
  await enterCode(page, sandbox, number)
  await enterPin(page)
}
