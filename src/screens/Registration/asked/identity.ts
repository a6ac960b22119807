import { t, type TextKey } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import { lacks, type RegistryRecord } from '../../../services/registration'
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
import { checkNationalityRules, type NameRules } from './names'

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

const ruleOf = (part: (typeof parts)[number][0]): keyof NameRules =>
  part === 'familyName' ? 'lastName' : part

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
  const isUnknown = (member: keyof RegistryRecord) => !cspdInfo || lacks(cspdInfo, member)

  return [
    ...parts.map(([part, member, key]): AskedField<Identity> => ({
      name: `personalInfo.${part}En`,
      as: 'text',
      title: title(key),
      maxLength: 25,
      filter: (typed: string) => keepLetters(typed).replaceAll(' ', ''),
      rules: [inLatin],
      isVisible: () => isUnknown(`${member}En`),
      isRequired: () => hasAll || rules[ruleOf(part)],
      required,
    })),
    ...parts.map(([part, member, , key]): AskedField<Identity> => ({
      name: `personalInfo.${part}Ar`,
      as: 'text',
      title: title(key),
      maxLength: 25,
      filter: keepArabicLetters,
      rules: [inArabic(t('NewRegistration.ArabicCharacters'))],
      isVisible: () => isUnknown(`${member}Ar`),
      isRequired: () => hasAll || (rules.arabic && rules[ruleOf(part)]),
      required: t('NewRegistration.ArabicCharacters'),
    })),
    { ...genderAsked(), name: 'personalInfo.gender', isVisible: () => isUnknown('Gender') },
    {
      ...birthDateAsked(),
      name: 'personalInfo.dateOfBirth',
      isVisible: () => isUnknown('DateOfBirth'),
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
      isVisible: () => isUnknown('IDExpiryDate'),
      required,
    },
  ]
}
