import { t } from '../../i18n'
import {
  IBANValidation,
  jobTitleSpecialCharsReplaceRegEx,
  keepLetters,
  specialCharsReplaceRegEx,
} from '../../utils/inputRules'
import { inLatin, required, type Rule } from '../../utils/rules'

/** A name with single blanks between its words. */
export const tidyName = (name: string) => name.trim().replace(/\s+/g, ' ')

const hasFourNames: Rule<string> = (name) =>
  tidyName(name).split(' ').length < 4 && t('IBAN.EnterFullName')

/** What forms ask about a Jordanian bank account and whoever holds it. */
export const accountFields = () => ({
  iban: {
    // People copy it in groups of four.
    filter: (text: string) => specialCharsReplaceRegEx(text).replace(/\s/g, '').slice(0, 30),
    rules: [(iban: string) => !IBANValidation(iban) && t('IBAN.IBANIsInvalid')],
  },
  fullName: { filter: keepLetters, rules: [inLatin, hasFourNames] },
  address: {
    filter: jobTitleSpecialCharsReplaceRegEx,
    rules: [required(t('IBAN.addressError'))],
  },
})
