import { randomInt } from 'node:crypto'
import { refuse, type Call } from './define'
import { walletNumber, type State } from './state'
import { both } from './texts'

const KEPT = 5

/** Sends a new code by SMS. It replaces the number's last one, whatever that was for. */
export function sendCode({ state, sendSms }: Call, number = '', digits = 5) {
  if (!/^07\d{8}$/.test(walletNumber(number)))
    refuse(both('Please enter a valid mobile number.', 'يرجى إدخال رقم هاتف صحيح.'))
  const code = String(randomInt(10 ** digits)).padStart(digits, '0')
  state.codes[walletNumber(number)] = code
  sendSms(
    number,
    both(`${code} is your Rudaza code. Never share it.`, `${code} رمز ميفورا. لا تشاركه مع أحد.`),
  )
}

/** Whether this is the number's latest code. A right one stays good for signing in. */
export function proveCode({ codes, provenCodes }: State, number = '', code = '') {
  const own = walletNumber(number)
  if (!code || codes[own] !== code) return false
  provenCodes[own] = [code, ...(provenCodes[own] ?? [])].slice(0, KEPT)
  return true
}

/** Whether a phone proved this code before, as the phones do that sign in with it again. */
export const isCodeProven = ({ provenCodes }: State, number: string, code: string) =>
  provenCodes[walletNumber(number)]?.includes(code) ?? false
