import { t } from '../../i18n'
import {
  IBANValidation,
  jobTitleSpecialCharsReplaceRegEx,
  keepLetters,
  specialCharsReplaceRegEx,
} from '../../utils/inputRules'
import { inLatin, required, type Rule } from '../../utils/rules'

export const collapseSpaces = (name: string) => name.trim().replace(/\s+/g, ' ')

const hasFourNames: Rule<string> = (name) =>
  collapseSpaces(name).split(' ').length < 4 && t('IBAN.EnterFullName')

/** The form fields of a Jordanian bank account and its owner. */
export const accountFields = () => ({
  iban: {
    // Copied IBANs often have a space after every four characters, and phones type small letters first.
    filter: (text: string) =>
      specialCharsReplaceRegEx(text).replace(/\s/g, '').slice(0, 30).toUpperCase(),
    rules: [(iban: string) => !IBANValidation(iban) && t('IBAN.IBANIsInvalid')],
  },
  fullName: { filter: keepLetters, rules: [inLatin, hasFourNames] },
  address: {
    filter: jobTitleSpecialCharsReplaceRegEx,
    rules: [required(t('IBAN.addressError'))],
  },
})
