import { t, type TextKey } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import { genders } from '../../../shared/genders'
import type { RegistrationFlowForm } from '../../../store/registration'
import { lastAdultBirthDate } from '../../../utils/adults'
import { jordanNow } from '../../../utils/dates'
import { idTypes } from '../../../utils/idTypes'
import {
  keepArabicLetters,
  keepLetters,
  numberReplaceRegEx,
  codeReplaceRegEx,
} from '../../../utils/inputRules'
import { inArabic, inLatin, matches } from '../../../utils/rules'
import { checkNationalityRules } from './names'

export type Identity = Pick<
  RegistrationFlowForm,
  'personalInfo' | 'nationality' | 'idType' | 'cspdInfo'
>

/** A document must be valid for at least this many more days. */
const MIN_DAYS_VALID = 7

/** The parts of a name: field, member of the registry's record, and text keys in both languages. */
const parts = [
  ['firstName', 'FirstName', 'FirstNameEN', 'FirstNameAR'],
  ['secondName', 'SecondName', 'MiddleNameEN', 'MiddleNameAR'],
  ['thirdName', 'ThirdName', 'ThirdNameEN', 'ThirdNameAR'],
  ['familyName', 'FamilyName', 'LastNameEn', 'LastNameAR'],
] as const

const hasAllNames = (id = '') =>
  ([idTypes.gazaStrip, idTypes.sonsOfJordanianWomen] as string[]).includes(id)

/** Field definitions that other forms use too. Each form adds its own `name`. */
export const genderAsked = () =>
  ({
    as: 'choice',
    title: t('NewRegistration.Gender'),
    options: genders(),
    required: t('NewRegistration.Required'),
  }) as const
export const birthDateAsked = () =>
  ({
    as: 'date',
    title: t('NewRegistration.DateOfBirth'),
    minimum: '1920-10-01',
    maximum: lastAdultBirthDate(),
    first: '1990-01-02',
    required: t('NewRegistration.Required'),
  }) as const

/** The data on the documents that the civil registry lacks. */
export const identityAsked = ({
  nationality,
  idType,
  cspdInfo,
}: Identity): AskedField<Identity>[] => {
  const required = t('NewRegistration.Required')
  const rules = checkNationalityRules(nationality?.name)
  const hasAll = hasAllNames(idType?.id)
  const isPassport = idType?.id === idTypes.passport
  const isNational = idType?.id === idTypes.nationalId
  const title = (key: string) => t(`NewRegistration.${key}` as TextKey)
  // Not everybody has a middle name, so one that the registry lacks may stay empty.
  const isNeeded = (part: (typeof parts)[number][0]) =>
    part === 'firstName' || part === 'familyName' || (!cspdInfo && (hasAll || rules[part]))
  const orOptional = (isRequired: boolean, message: string) =>
    isRequired ? { required: message } : { placeholder: t('NewRegistration.Optional') }

  return [
    ...parts.map(([part, member, key]): AskedField<Identity> => ({
      name: `personalInfo.${part}En`,
      as: 'text',
      title: title(key),
      maxLength: 25,
      filter: (typed: string) => keepLetters(typed).replaceAll(' ', ''),
      rules: [inLatin],
      isVisible: () => !cspdInfo?.[`${member}En`],
      ...orOptional(isNeeded(part), required),
    })),
    ...parts.map(([part, member, , key]): AskedField<Identity> => ({
      name: `personalInfo.${part}Ar`,
      as: 'text',
      title: title(key),
      maxLength: 25,
      filter: keepArabicLetters,
      rules: [inArabic(t('NewRegistration.ArabicCharacters'))],
      isVisible: () => !cspdInfo?.[`${member}Ar`],
      ...orOptional(
        (hasAll || rules.arabic) && isNeeded(part),
        t('NewRegistration.ArabicCharacters'),
      ),
    })),
    { ...genderAsked(), name: 'personalInfo.gender', isVisible: () => !cspdInfo?.Gender },
    {
      ...birthDateAsked(),
      name: 'personalInfo.dateOfBirth',
      isVisible: () => !cspdInfo?.DateOfBirth,
    },
    {
      name: 'personalInfo.idNumber',
      as: 'text',
      title: t('NewRegistration.NationalNumber'),
      keyboardType: 'number-pad',
      maxLength: 10,
      filter: numberReplaceRegEx,
      isVisible: () => isNational && !cspdInfo,
      required,
    },
    {
      name: 'personalInfo.documentNumber',
      as: 'text',
      title: t(isPassport ? 'NewRegistration.PassportNumber' : 'NewRegistration.DocumentNumber'),
      maxLength: isNational ? 10 : 20,
      filter: codeReplaceRegEx,
      rules: [
        matches((typed) => !isPassport || !/^\d/.test(typed), t('NewRegistration.PassportLetter')),
      ],
      isVisible: () => !cspdInfo,
      required,
    },
    {
      // Jordanians have a national number instead.
      name: 'personalInfo.personalNumber',
      as: 'text',
      title: t('NewRegistration.PersonalNumber'),
      placeholder: t('NewRegistration.Optional'),
      keyboardType: 'number-pad',
      maxLength: 15,
      filter: numberReplaceRegEx,
      isVisible: () => !isNational,
    },
    {
      name: 'personalInfo.expiryDate',
      as: 'date',
      title: t('NewRegistration.DocumentExpiry'),
      minimum: jordanNow().add(MIN_DAYS_VALID, 'day').format('YYYY-MM-DD'),
      maximum: '2050-10-01',
      isVisible: () => !cspdInfo?.IDExpiryDate,
      required,
    },
  ]
}
