import dayjs from 'dayjs'
import { t, type TextKey } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import { genders } from '../../../shared/genders'
import type { RegistrationForm } from '../../../store/classicForms'
import {
  arabicReplaceRegEx,
  keepLetters,
  nationalityNumberRegEx,
  numberReplaceRegEx,
  specialCharsReplaceRegEx,
} from '../../../utils/inputRules'
import { inLatin, matches } from '../../../utils/rules'
import { hasNationalId, hasPassport, isSyrianRefugee, nameRuleOf, type NameRule } from './papers'

type Asked = AskedField<RegistrationForm>

/** The parts of a name: its field, its text, its warning, and how many parts there are when it is one. */
const nameParts = [
  ['firstName', 'FirstName', 'FN', 2],
  ['secondName', 'SecondName', 'SN', 3],
  ['thirdName', 'ThirdName', 'TN', 4],
  ['familyName', 'FamilyName', 'LN', 2],
] as const

const namesIn = (language: 'Ar' | 'En', { count }: NameRule): Asked[] =>
  nameParts
    .filter(([, , , least]) => count >= least)
    .map(([name, title, warning]) => ({
      name: `PersonalInformation.${name}${language}`,
      as: 'text',
      title: t(`Registration.${title}${language}`),
      maxLength: 50,
      filter: language === 'Ar' ? arabicReplaceRegEx : keepLetters,
      rules: language === 'Ar' ? [] : [inLatin],
      required: t(`Registration.${warning}${language}Validation` as TextKey),
    }))

/** What stands on the papers. Nobody corrects what the civil registry says. */
export function personalAsked(form: RegistrationForm, names = nameRuleOf(form)): Asked[] {
  const today = dayjs()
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
      filter: specialCharsReplaceRegEx,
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
      filter: specialCharsReplaceRegEx,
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
      required: t('Registration.GenderValidation'),
    },
  ]
  const { CSPDDataInfo: registry } = form
  return fields.map((field) => ({
    ...field,
    // The registry may know somebody without a gender.
    isEditable: () => !(field.name === 'PersonalInformation.gender' ? registry?.Gender : registry),
  }))
}
