import { t } from '../../i18n'
import {
  codeReplaceRegEx,
  IBANValidation,
  jobTitleSpecialCharsReplaceRegEx,
  keepLetters,
} from '../../utils/inputRules'
import { inLatin, required, type Rule } from '../../utils/rules'

export const collapseSpaces = (name: string) => name.trim().replace(/\s+/g, ' ')

const hasFourNames: Rule<string> = (name) =>
  collapseSpaces(name).split(' ').length < 4 && t('IBAN.EnterFullName')

/** The form fields of a Jordanian bank account and its owner. */
export const accountFields = () => ({
  iban: {
    // IBANs are often copied with their label, and phones type small letters first.
    filter: (text: string) => codeReplaceRegEx(text).toUpperCase().replace(/^IBAN/, ''),
    maxLength: 30,
    rules: [(iban: string) => !IBANValidation(iban) && t('IBAN.IBANIsInvalid')],
  },
  fullName: { filter: keepLetters, maxLength: 100, rules: [inLatin, hasFourNames] },
  address: {
    filter: jobTitleSpecialCharsReplaceRegEx,
    maxLength: 150,
    rules: [required(t('IBAN.addressError'))],
  },
})
