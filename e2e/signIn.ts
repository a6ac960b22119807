import { expect, type Page } from '@playwright/test'
import { holderOf, type Who } from './holder'
import type { Sandbox } from './sandbox'

// Credentials that all demo wallets share.
const PASSWORD = 'Rudaza@123'
const PIN = '2580'
const BIRTHDAY = new Date(1990, 4, 15)

/** Texts in both languages. The other steps here work in English only. */
const words = {
  login: /^(Already have an account|هل لديك حساب)/,
  number: /^(Wallet ID|رقم المحفظة)$/,
  password: /^(Password|كلمة المرور)$/,
  pin: /^(Wallet PIN code|الرقم السري للمحفظة)$/,
  code: /^(Code|الرمز), \d /,
}

/** Shown only to signed-in holders. */
export const home = (page: Page) => page.getByRole('tab', { name: 'Home' })

export async function enterNumber(who: Who, number: string) {
  const holder = holderOf(who)
  // After a sign-out the page with the field is open already.
  const first = await holder.see(new RegExp(`${words.login.source}|${words.number.source}`))
  if (words.login.test(first)) await holder.tap(words.login)
  await holder.type(words.number, number)
  await holder.enter()
}

export async function enterPassword(who: Who, password = PASSWORD) {
  const holder = holderOf(who)
  await holder.type(words.password, password)
  await holder.enter()
}

/** Enters the national ID and the birth date of a demo wallet. */
export async function proveIdentity(who: Who, number: string) {
  const holder = holderOf(who)
  await holder.type(/^National ID/, `99${number.slice(2)}`)
  await holder.pickDay('Date of Birth', BIRTHDAY)
  await holder.tap(/^(Continue|Next)$/)
}

/** Types the latest code that was sent to a number. */
export async function enterCode(who: Who, sandbox: Sandbox, number: string) {
  const holder = holderOf(who)
  // Wait for a code of the right length: an earlier one for another purpose may be longer or shorter.
  const [length] = /\d/.exec(await holder.see(words.code))!
  await expect
    .poll(async () => (await sandbox.state()).codes[number] ?? '')
    .toHaveLength(Number(length))
  await holder.type(words.code, (await sandbox.state()).codes[number]!)
}

export async function enterPin(who: Who, pin = PIN) {
  const holder = holderOf(who)
  await holder.see(words.pin)
  await holder.type(words.code, pin)
}

export async function choosePin(who: Who, pin: string) {
  const holder = holderOf(who)
  await holder.type('New wallet PIN code', pin)
  await holder.type('Confirm new wallet PIN code', pin)
  await holder.tap('Confirm')
}

/** Signs in on a phone that is registered for the wallet, or on the wallet's first one. */
export async function signIn(who: Who, sandbox: Sandbox, number = '0790000001') {
  await enterNumber(who, number)
  await enterPassword(who)
  await enterCode(who, sandbox, number)
  await enterPin(who)
}
