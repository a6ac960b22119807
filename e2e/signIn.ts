import { expect, type Page } from '@playwright/test'
import { holderOf, type Who } from './holder'
import type { Sandbox } from './sandbox'

// The steps of a sign-in by what the holder sees. The demo wallets share their secrets.
const PASSWORD = 'Rudaza@123'
const PIN = '2580'
const BIRTHDAY = new Date(1990, 4, 15)

/** In both languages; what else is here is for English roads. */
const words = {
  login: /^(Already have an account|هل لديك حساب)/,
  number: /^(Wallet ID|رقم المحفظة)$/,
  password: /^(Password|كلمة المرور)$/,
  pin: /^(Wallet PIN code|الرقم السري للمحفظة)$/,
  code: /^(Code|الرمز), \d /,
}

/** What only a signed-in holder sees. */
export const home = (page: Page) => page.getByRole('tab', { name: 'Home' })

export async function enterNumber(who: Who, number: string) {
  const holder = holderOf(who)
  // After signing out the field is there already.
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

/** The ID and the birth date, for the demo wallet of a number. */
export async function proveIdentity(who: Who, number: string) {
  const holder = holderOf(who)
  await holder.type(/^National ID/, `99${number.slice(2)}`)
  await holder.pickDay('Date of Birth', BIRTHDAY)
  await holder.tap(/^(Continue|Next)$/)
}

/** Types the code that was sent to the number last. */
export async function enterCode(who: Who, sandbox: Sandbox, number: string) {
  const holder = holderOf(who)
  // An earlier code, for something else, may have another length.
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

/** Signs in on a phone that the wallet knows, or on its first. */
export async function signIn(who: Who, sandbox: Sandbox, number = '0790000001') {
  await enterNumber(who, number)
  await enterPassword(who)
  await enterCode(who, sandbox, number)
  await enterPin(who)
}
