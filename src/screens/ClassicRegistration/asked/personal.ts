import { t, type TextKey } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import { genders } from '../../../shared/genders'
import type { RegistrationForm } from '../../../store/classicForms'
import { jordanNow } from '../../../utils/dates'
import {
  keepArabicLetters,
  keepLetters,
  nationalityNumberRegEx,
  numberReplaceRegEx,
  codeReplaceRegEx,
} from '../../../utils/inputRules'
import { inArabic, inLatin, matches } from '../../../utils/rules'
import { hasNationalId, hasPassport, isSyrianRefugee, nameRuleOf, type NameRule } from './papers'

type Asked = AskedField<RegistrationForm>

/**
 * The parts of a name: field, text key and member of the registry's record, error key, and how many parts a name needs
 * to include it.
 */
const nameParts = [
  ['firstName', 'FirstName', 'FN', 2],
  ['secondName', 'SecondName', 'SN', 3],
  ['thirdName', 'ThirdName', 'TN', 4],
  ['familyName', 'FamilyName', 'LN', 2],
] as const

const namesIn = (language: 'Ar' | 'En', { count }: NameRule): Asked[] =>
  nameParts
    .filter(([, , , least]) => count >= least)
    .map(([name, title, warning, least]) => {
      const required = t(`Registration.${warning}${language}Validation` as TextKey)
      return {
        name: `PersonalInformation.${name}${language}`,
        as: 'text',
        title: t(`Registration.${title}${language}`),
        maxLength: 50,
        filter: language === 'Ar' ? keepArabicLetters : keepLetters,
        rules: [language === 'Ar' ? inArabic(required) : inLatin],
        isEditable: ({ CSPDDataInfo }) => !CSPDDataInfo?.[`${title}${language}`],
        // Not everybody has a middle name, so one that the registry lacks may stay empty.
        isRequired: ({ CSPDDataInfo }) => !CSPDDataInfo || least === 2,
        required,
      }
    })

/** The data on the documents. What the civil registry knows can't be edited. */
export function personalAsked(form: RegistrationForm, names = nameRuleOf(form)): Asked[] {
  const today = jordanNow()
  const expiry = {
    as: 'date',
    minimum: today.add(7, 'day').format('YYYY-MM-DD'),
    maximum: today.add(50, 'year').format('YYYY-MM-DD'),
  } as const
  const fields: Asked[] = [
    {
      name: 'PersonalInformation.nationalNumber',
      as: 'text',
      title: t('Registration.NationalNumber'),
      keyboardType: 'number-pad',
      maxLength: 10,
      filter: numberReplaceRegEx,
      isVisible: hasNationalId,
      rules: [matches(nationalityNumberRegEx, t('Registration.NationalNumberValidation'))],
      required: t('Registration.NationalNumberValidation'),
    },
    {
      name: 'PersonalInformation.passportNumber',
      as: 'text',
      title: t('Registration.PassportNumber'),
      maxLength: 20,
      filter: codeReplaceRegEx,
      isVisible: hasPassport,
      rules: [matches((typed) => !/^\d/.test(typed), t('Registration.PassportLetter'))],
      required: t('Registration.PassportNumberValidation'),
    },
    {
      ...expiry,
      name: 'PersonalInformation.passportExpiry',
      title: t('Registration.PassportExpiry'),
      isVisible: hasPassport,
      required: t('Registration.PassportExpiryValidation'),
    },
    {
      name: 'PersonalInformation.documentNumber',
      as: 'text',
      title: t('Registration.DocumentNumber'),
      maxLength: 20,
      filter: codeReplaceRegEx,
      isVisible: (now) => !hasPassport(now),
      required: t('Registration.DocumentNumberValidation'),
    },
    {
      ...expiry,
      name: 'PersonalInformation.documentExpiry',
      title: t('Registration.DocumentExpiry'),
      isVisible: (now) => !hasPassport(now) && !isSyrianRefugee(now),
      isRequired: ({ Nationality }) => Nationality?.Value !== 'SYR',
      required: t('Registration.DocumentExpiryValidation'),
    },
    ...(names.isArabic ? namesIn('Ar', names) : []),
    ...namesIn('En', names),
    {
      name: 'PersonalInformation.gender',
      as: 'choice',
      title: t('Registration.Gender'),
      options: genders(),
      isEditable: ({ CSPDDataInfo }) => !CSPDDataInfo?.Gender,
      required: t('Registration.GenderValidation'),
    },
  ]
  return fields.map((field) => ({ isEditable: () => !form.CSPDDataInfo, ...field }) as Asked)
}
