import { t } from '../i18n'
import { arabicReplaceRegEx, emailRegEx, emailReplaceRegEx, hasOtherLetters } from './inputRules'
import { toFils, type Fils } from './amounts'
import { validateAmount } from './typedAmounts'

/**
 * Validates a field's value. Returns an error message, or a falsy value if it is valid. `values`
 * holds all fields of the form. `isGiven` tells that the holder found the value there and left it.
 */
export type Rule<Value, Values = object> = (
  value: Value,
  values: Values,
  isGiven?: boolean,
) => string | false | null | undefined

/** A rule for the spelling of what is typed. A stored name may have letters that can't be typed. */
const spelling =
  <Value>(rule: Rule<Value>): Rule<Value> =>
  (value, values, isGiven) =>
    !isGiven && rule(value, values)

const isEmpty = (value: unknown) =>
  value == null || value === false || (typeof value === 'string' && !value.trim())

export const required =
  (message: string): Rule<unknown> =>
  (value) =>
    isEmpty(value) && message

/**
 * Tests a text: `matches(IBANValidation, t('IBAN.IBANIsInvalid'))`. An empty text is valid; combine
 * the rule with `required` to reject it.
 */
export const matches = (test: (text: string) => boolean, message: string) =>
  spelling<string>((text) => !!text && !test(text) && message)

/**
 * Validates an e-mail address. Unsupported characters are reported and not removed: without them it
 * would be somebody else's address.
 */
export const email = (message: string) =>
  spelling<string>((text = '') => {
    const address = text.trim()
    if (emailReplaceRegEx(address) !== address) return t('General.Errors.EmailCharacters')
    return !emailRegEx(address) && message
  })

/** Reports letters that the server does not accept. Removing them would change the name. */
export const inLatin = spelling<string | undefined>(
  (text = '') => hasOtherLetters(text) && t('General.Errors.InEnglishLetters'),
)

/** Reports letters of other languages in an Arabic name. */
export const inArabic = (message: string) =>
  spelling<string | undefined>((text = '') => arabicReplaceRegEx(text) !== text && message)

/** Like `inLatin`, but digits and punctuation are allowed, for example in a street. */
export const withoutArabic = spelling<string | undefined>(
  (text = '') => /[\u0600-\u06FF]/.test(text) && t('General.Errors.InEnglishLetters'),
)

/** An amount above zero that the balance covers. An unknown balance is not compared. */
export const payable =
  (balance: Fils = NaN): Rule<string> =>
  (amount) =>
    toFils(amount) > 0
      ? validateAmount(amount, balance / 1000, 15).errorMsg
      : t('CorporateFlow.PleaseEnterCorrectAmount')

export const atLeast =
  (least: Fils, message: string): Rule<string> =>
  (amount) =>
    toFils(amount) < least && message

export const atMost =
  (most: Fils, message: string): Rule<string> =>
  (amount) =>
    toFils(amount) > most && message

/** Applies a rule only under a condition: `when(({ isWorking }) => isWorking, required(t('…')))`. */
export const when =
  <Value, Values>(
    condition: (values: Values) => boolean,
    rule: Rule<Value, Values>,
  ): Rule<Value, Values> =>
  (value, values, isGiven) =>
    condition(values) && rule(value, values, isGiven)

/**
 * For a field that may be empty while the form is filled in: only submitting reports it as missing.
 * Spread it into the field: `{ ...requiredOnSubmit(t('…'), isNumber) }`.
 */
export const requiredOnSubmit = <Values>(message: string, ...rules: Rule<string, Values>[]) => ({
  check: rules.map(
    (rule): Rule<string, Values> =>
      (value, values, isGiven) =>
        !isEmpty(value) && rule(value, values, isGiven),
  ),
  rules: [required(message), ...rules],
})
