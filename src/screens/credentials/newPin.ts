import { t } from '../../i18n'
import { isValid } from '../../utils/forms'
import { arabicToEnglishNumbers, numberReplaceRegEx } from '../../utils/inputRules'

type Pins = { pinCode: string; confirmPinCode: string }
/** What is typed, and what is wrong with it; an empty text means nothing. */
type NewPinEntry = { values: Pins; errors: Pins }

const empty = { pinCode: '', confirmPinCode: '' }
export const emptyPinEntry: NewPinEntry = { values: empty, errors: empty }

/** Hard enough to guess. */
const isSafe = (pin: string) => isValid([...pin])

/** What a change says about the fields; one that is not named keeps its error. */
function mistakesIn({ pinCode, confirmPinCode }: Pins, changed: keyof Pins): Partial<Pins> {
  const isSame = pinCode === confirmPinCode
  if (changed === 'pinCode') {
    if (!pinCode) return { pinCode: t('Login.PINMissing') }
    if (pinCode.length < 4) return { pinCode: t('profile.shortPin') }
    if (!isSafe(pinCode)) return { pinCode: t('Login.DiffernetPIN') }
    return { pinCode: '', confirmPinCode: isSame ? '' : t('profile.SamePin') }
  }
  if (!confirmPinCode) return { confirmPinCode: t('Login.ConfirmPINMissing') }
  if (!isSame) return { confirmPinCode: t('profile.SamePin') }
  if (confirmPinCode.length < 4) return { confirmPinCode: t('profile.shortPin') }
  return isSafe(confirmPinCode) ? empty : { confirmPinCode: t('Login.DiffernetPIN') }
}

export function typePin(
  { values, errors }: NewPinEntry,
  name: keyof Pins,
  text: string,
): NewPinEntry {
  const digits = numberReplaceRegEx(arabicToEnglishNumbers(text)).slice(0, 4)
  const next = { ...values, [name]: digits }
  return { values: next, errors: { ...errors, ...mistakesIn(next, name) } }
}

/** Whether the new PIN can be sent; if not, the entry says why. */
export function submitPin({ values, errors }: NewPinEntry) {
  const { pinCode, confirmPinCode } = values
  const found: Partial<Pins> = {}
  if (!pinCode) found.pinCode = t('Login.EnterPIN')
  if (pinCode !== confirmPinCode) found.pinCode = found.confirmPinCode = t('profile.SamePin')
  if (pinCode === '1234') found.pinCode = t('Login.DiffernetPIN')
  if (!isSafe(confirmPinCode)) found.confirmPinCode = t('Login.DiffernetPIN')
  if (!isSafe(pinCode)) found.confirmPinCode = t('Login.PINSequential')
  if (!confirmPinCode) found.confirmPinCode = t('Login.ConfirmPINCode')

  const wasInOrder = !errors.pinCode && !errors.confirmPinCode
  return {
    entry: { values, errors: { ...errors, ...found } },
    isAccepted: wasInOrder && !found.pinCode && !found.confirmPinCode,
  }
}
