import { t } from '../i18n'
import { emailRegEx, emailReplaceRegEx, englishReplaceRegEx } from './inputRules'
import { toFils, validateAmount, type Fils } from './amounts'

/** Says what is wrong with a field's value, or nothing. The other values of the form may matter. */
export type Rule<Value, Values = object> = (
  value: Value,
  values: Values,
) => string | false | null | undefined

const isEmpty = (value: unknown) =>
  value == null || value === false || (typeof value === 'string' && !value.trim())

export const required =
  (message: string): Rule<unknown> =>
  (value) =>
    isEmpty(value) && message

/** `matches(IBANValidation, t('IBAN.IBANIsInvalid'))`. An empty text is for `required` to refuse. */
export const matches =
  (test: (text: string) => boolean, message: string): Rule<string> =>
  (text) =>
    !!text && !test(text) && message

/** An e-mail address. Without one of its characters it would be somebody else's. */
export const email =
  (message: string): Rule<string> =>
  (text = '') => {
    const address = text.trim()
    if (emailReplaceRegEx(address) !== address) return t('General.Errors.EmailCharacters')
    return !emailRegEx(address) && message
  }

/** A name without the letters that the server doesn't take would be another name. */
export const inLatin: Rule<string | undefined> = (text = '') =>
  englishReplaceRegEx(text) !== text && t('General.Errors.InEnglishLetters')

/** The same for a text with digits and signs, such as a street. */
export const withoutArabic: Rule<string | undefined> = (text = '') =>
  /[\u0600-\u06FF]/.test(text) && t('General.Errors.InEnglishLetters')

/** An amount above zero that the balance covers. A balance that is not known refuses nothing. */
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

/** `when(({ isWorking }) => isWorking, required(t('…')))` */
export const when =
  <Value, Values>(
    condition: (values: Values) => boolean,
    rule: Rule<Value, Values>,
  ): Rule<Value, Values> =>
  (value, values) =>
    condition(values) && rule(value, values)

/**
 * For a field that may be emptied while it is being filled in, such as a recipient's: `{ ...askedFor(t('…'),
 * isNumber) }`. It is missed when the form is submitted.
 */
export const requiredOnSubmit = <Values>(message: string, ...rules: Rule<string, Values>[]) => ({
  check: rules.map(
    (rule): Rule<string, Values> =>
      (value, values) =>
        !isEmpty(value) && rule(value, values),
  ),
  rules: [required(message), ...rules],
})
