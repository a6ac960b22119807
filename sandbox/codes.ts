import { randomInt } from 'node:crypto'
import { refuse, type Call } from './define'
import { walletNumber, type State } from './state'
import { both } from './texts'

/** What a code was sent for. It is not valid for anything else. */
export type Purpose = 'number' | 'pin' | 'cliq' | 'alias'

const TRIES = 5
const KEPT = 5

/** Sends a new code by SMS. It replaces the previous one for the same purpose. */
export function sendCode({ state, sendSms }: Call, purpose: Purpose, number: string, digits = 5) {
  const own = walletNumber(number)
  if (!/^07\d{8}$/.test(own))
    refuse(both('Please enter a valid mobile number.', 'يرجى إدخال رقم هاتف صحيح.'))
  const code = String(randomInt(10 ** digits)).padStart(digits, '0')
  state.codes[own] = code
  state.sentCodes[own] = { ...state.sentCodes[own], [purpose]: { code, tries: TRIES } }
  sendSms(
    number,
    both(`${code} is your Rudaza code. Never share it.`, `${code} رمز ميفورا. لا تشاركه مع أحد.`),
  )
}

/** Whether a code is the one that was sent for the purpose. It expires after too many wrong attempts. */
function isCodeRight({ sentCodes }: State, purpose: Purpose, number: string, code: string) {
  const sent = sentCodes[walletNumber(number)]?.[purpose]
  if (!sent || sent.tries === 0) return false
  if (sent.code !== code) sent.tries--
  return sent.code === code
}

/** Checks a code and invalidates it, so that it can be used only once. */
export function spendCode(state: State, purpose: Purpose, number: string, code: string) {
  if (!isCodeRight(state, purpose, number, code)) return false
  delete state.sentCodes[walletNumber(number)]?.[purpose]
  return true
}

/** Verifies a phone number by its code. From then on the phone signs in with this code. */
export function proveNumber(state: State, number: string, code: string) {
  if (!isCodeRight(state, 'number', number, code)) return false
  const own = walletNumber(number)
  state.provenCodes[own] = [code, ...(state.provenCodes[own] ?? [])].slice(0, KEPT)
  return true
}

export const isNumberProven = ({ provenCodes }: State, number: string, code: string) =>
  provenCodes[walletNumber(number)]?.includes(code) ?? false
