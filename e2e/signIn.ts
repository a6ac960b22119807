import { expect, type Page } from '@playwright/test'
import { holderOf, type HolderOrPage } from './holder'
import type { Sandbox } from './sandbox'

// Credentials that all demo wallets share.
const PASSWORD = 'Rudaza@123'
const PIN = '2580'
const BIRTHDAY = new Date(1990, 4, 15)

/** Texts in both languages. Steps that use other texts only work in English. */
const words = {
  login: /^(Already have an account|هل لديك حساب)/,
  number: /^(Wallet ID|رقم المحفظة)$/,
  password: /^(Password|كلمة المرور)$/,
  pin: /^(Wallet PIN code|الرقم السري للمحفظة)$/,
  code: /^(Code|الرمز), \d /,
}

/** The home tab, which only signed-in holders see. */
export const home = (page: Page) => page.getByRole('tab', { name: 'Home' })

export async function enterNumber(driver: HolderOrPage, number: string) {
  const holder = holderOf(driver)
  // After a sign-out the page with this field is already open.
  const first = await holder.see(new RegExp(`${words.login.source}|${words.number.source}`))
  if (words.login.test(first)) await holder.tap(words.login)
  await holder.type(words.number, number)
  await holder.enter()
}

export async function enterPassword(driver: HolderOrPage, password = PASSWORD) {
  const holder = holderOf(driver)
  await holder.type(words.password, password)
  await holder.enter()
}

/** Closes the message that the phone has no fingerprint sensor, and enters the password of the lock. */
export async function unlock(page: Page) {
  const message = page.getByRole('dialog', { name: 'error' })
  await message.getByRole('button', { name: 'Done' }).click()
  await enterPassword(page)
}

/** Enters the national ID and the birth date of a demo wallet. */
export async function proveIdentity(driver: HolderOrPage, number: string) {
  const holder = holderOf(driver)
  await holder.type(/^National ID/, `99${number.slice(2)}`)
  await holder.pickDay('Date of Birth', BIRTHDAY)
  await holder.tap(/^(Continue|Next)$/)
}

const lastTyped = new WeakMap<Sandbox, string>()

/** Types the latest code that was sent to a number, once there is another one than the one typed before. */
export async function enterCode(driver: HolderOrPage, sandbox: Sandbox, number: string) {
  const holder = holderOf(driver)
  // Waits for a code of the right length, since an earlier code for another purpose may have another one.
  const [length] = /\d/.exec(await holder.see(words.code))!
  let code = ''
  const findCode = async () => {
    code = (await sandbox.state()).codes[number] ?? ''
    return code !== lastTyped.get(sandbox) && code.length
  }
  await expect.poll(findCode).toBe(Number(length))
  lastTyped.set(sandbox, code)
  await holder.type(words.code, code)
}

export async function enterPin(driver: HolderOrPage, pin = PIN) {
  const holder = holderOf(driver)
  await holder.see(words.pin)
  await holder.type(words.code, pin)
}

export async function choosePin(driver: HolderOrPage, pin: string) {
  const holder = holderOf(driver)
  await holder.type('New wallet PIN code', pin)
  await holder.type('Confirm new wallet PIN code', pin)
  await holder.tap('Confirm')
}

/** Signs in on a phone that is registered for the wallet, or on the wallet's first phone. */
export async function signIn(driver: HolderOrPage, sandbox: Sandbox, number = '0790000001') {
  await enterNumber(driver, number)
  await enterPassword(driver)
  await enterCode(driver, sandbox, number)
  await enterPin(driver)
}
