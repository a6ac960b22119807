import { t, type TextKey } from '../../i18n'
import type { AskedField } from '../../shared/askedFields'
import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import { YES } from '../../store/registration'
import { jordanNow } from '../../utils/dates'
import {
  jobTitleSpecialCharsReplaceRegEx,
  keepArabicLetters,
  keepLetters,
  numberReplaceRegEx,
  codeReplaceRegEx,
} from '../../utils/inputRules'
import { inArabic, inLatin } from '../../utils/rules'
import { jordanAddressAsked } from '../Registration/asked/address'
import { complianceAsked } from '../Registration/asked/compliance'
import { birthDateAsked, genderAsked } from '../Registration/asked/identity'
import { papersAsked } from '../Registration/asked/papers'
import { incomeAsked as earningsAsked, workAsked } from '../Registration/asked/work'
import { fromCard } from './corrections'
import { asks, asksGrossAlone, held, isJordanian, canEdit } from './inquiry'

type Asked = AskedField<UpdateKycFlowForm>
type Identity = AskedField<Pick<UpdateKycFlowForm, 'identity'>>

/** A field of registration's forms, whatever draft it belongs to. */
type RegistrationField = {
  title?: string
  name: string
  as: string
  keeps?: string
  rules?: unknown[]
  isRequired?: unknown
}

/**
 * Turns registration's fields into those of an update: countries and cities are kept as ids, and choices
 * have no default. `isAsked` selects fields by name; without it all are taken.
 */
const asUpdateFields = (
  fields: readonly RegistrationField[],
  isAsked?: Partial<Record<string, boolean>>,
) =>
  fields
    .filter(({ name }) => !isAsked || isAsked[name])
    .map((field) => {
      if (field.keeps === 'name') return { ...field, keeps: 'id' }
      if (field.as !== 'choice') return field
      return { ...field, rules: [(answer: unknown) => !answer && t('UpdateKYCNew.Required!')] }
    }) as unknown as Asked[]

type Texts = Partial<Record<Asked['name'], string>>

/** The text for a field, if there is one. */
const textOf = (texts: Texts, { name }: RegistrationField) =>
  (texts as Partial<Record<string, string>>)[name]

/** Replaces the titles of some fields. */
const withTitles = (fields: readonly RegistrationField[], titles: Texts) =>
  fields.map((field) => ({ ...field, title: textOf(titles, field) ?? field.title }))

/** Whether the additional document's kind is required, or unknown while its photo is required. */
const asksDocumentKind = (update: UpdateKycFlowForm) =>
  asks(update, 'OtherDoc_IMGBK_PATH') ||
  (asks(update, 'OtherDoc_IMGFRNT_PATH') && !held(update, 'OtherDoc_IMGBK_PATH'))

/** The documents' fields that a holder can edit: the country of residency and the additional document. */
export function papersFields(update: UpdateKycFlowForm) {
  const papers: readonly RegistrationField[] = papersAsked(update)
  // A Jordanian abroad has an additional document beside a passport too.
  const isAbroad = isJordanian(update) && update.isResidance === '0'
  const asked = withTitles(papers, {
    additionalDocs: t('UpdateKYCNew.SelectyourAdditionalDocument'),
  }).map((field) => ({
    ...field,
    ...(isAbroad && { isVisible: undefined }),
    isRequired: undefined,
    required: t('UpdateKYCNew.Required!'),
  }))
  const choices = asUpdateFields(asked, {
    permanentCountry: asks(update, 'Perm_AddressCountry'),
    additionalDocs: asksDocumentKind(update),
  })
  // Another kind of document needs another photo.
  const photo = { as: 'own', dependsOn: ['additionalDocs'] }
  return choices.concat(
    asUpdateFields([
      { ...photo, name: 'additionalDocfrontIdImage' },
      { ...photo, name: 'paths.OtherDoc_IMGFRNT_PATH' },
    ]),
  )
}

const parts = [
  ['FirstName', 'FirstName'],
  ['SecondName', 'Secondname'],
  ['ThirdName', 'ThirdName'],
  ['LastName', 'LastName'],
] as const

/** The personal data that the server requires and the scanned card doesn't have. */
export function identityFields(update: UpdateKycFlowForm) {
  const required = t('UpdateKYCNew.Required!')
  const isPassport = held(update, 'IDType').toLowerCase().includes('passport')
  const name = (part: string, title: string, language: 'En' | 'Ar') =>
    ({
      name: `identity.${part}${language}`,
      as: 'text',
      title: t(`UpdateKYCNew.${title}(${language.toUpperCase()})` as TextKey),
      maxLength: 25,
      filter: language === 'En' ? keepLetters : keepArabicLetters,
      rules: [language === 'En' ? inLatin : inArabic(t('NewRegistration.ArabicCharacters'))],
      // A first or last name can't be removed, but some holders never had an Arabic one. Not everybody
      // has a middle name, so one that the registry lacks may stay empty.
      isRequired: () => {
        const isAsked = asks(update, `${part}${language}`)
        return /^(First|Last)/.test(part)
          ? isAsked || !!held(update, `${part}${language}`)
          : isAsked && !update.cspdInfo
      },
      required,
    }) as unknown as Identity
  const others: Identity[] = [
    {
      name: 'identity.MotherName',
      as: 'text',
      title: t('UpdateKYCNew.MotherName'),
      maxLength: 25,
      required,
    },
    { ...genderAsked(), name: 'identity.gender' },
    { ...birthDateAsked(), name: 'identity.dateOfBirth', title: t('UpdateKYCNew.DateofBirth') },
    {
      name: 'identity.PassportNumber',
      as: 'text',
      title: t('NewRegistration.PassportNumber'),
      maxLength: 20,
      filter: codeReplaceRegEx,
      required,
    },
    {
      name: 'identity.PersonalNumber',
      as: 'text',
      title: t('UpdateKYCNew.PersonalNumber'),
      placeholder: t('NewRegistration.Optional'),
      keyboardType: 'number-pad',
      maxLength: 20,
      filter: numberReplaceRegEx,
    },
    {
      name: 'identity.idExpiryDate',
      as: 'date',
      title: t(isPassport ? 'UpdateKYCNew.passportExp' : 'UpdateKYCNew.DocumentExpiry'),
      minimum: jordanNow().subtract(7, 'day').format('YYYY-MM-DD'),
      maximum: '2050-10-01',
      first: jordanNow().add(7, 'day').format('YYYY-MM-DD'),
      required,
    },
  ]
  const names = (['En', 'Ar'] as const).flatMap((language) =>
    parts.map(([part, title]) => name(part, title, language)),
  )
  const fieldName = ({ name }: Identity) => name.replace('identity.', '')
  const scanned = fromCard(update)
  const isAsked = (field: Identity) => {
    const own = fieldName(field)
    if (own === 'PersonalNumber' && isJordanian(update)) return false
    return canEdit(update, own) && !(own in scanned)
  }
  return [...names, ...others].filter(isAsked) as unknown as Asked[]
}

/** Arabic letters are not filtered out: a rule shows a message about them. */
const typedStreet = { maxLength: 150, filter: jobTitleSpecialCharsReplaceRegEx }

export const addressFields = () =>
  asUpdateFields(
    jordanAddressAsked().map((field) => ({
      ...field,
      ...(field.name === 'customerAddress.street' && typedStreet),
    })),
  )

/** The titles of the income page, by the fields of registration's forms. */
const incomeTitles = (): Texts => ({
  'workInfo.isWorking': t('UpdateKYCNew.Areyoucurrentlyworking?'),
  'workInfo.workNature': t('UpdateKYCNew.Whatisthenatureofyourwork?'),
  'workInfo.companyName': t('UpdateKYCNew.Nameofcompanyyouworkin'),
  'workInfo.jobTitle': t('UpdateKYCNew.JobTitle'),
  'workAddress.country': t('UpdateKYCNew.Country'),
  'workAddress.city': t('UpdateKYCNew.Workaddress(City)'),
  'workAddress.street': t('UpdateKYCNew.Workaddress(Street)'),
  'workAddress.buildingNumber': t('UpdateKYCNew.Workaddress(BuildingNumber)'),
  'workInfo.isOwner': t('UpdateKYCNew.partnerCompany'),
  'workInfo.CorpOwnerOrPartnerName': t('UpdateKYCNew.companyname'),
  'workInfo.incomeSource': t('UpdateKYCNew.Anothersourceofincome1'),
  'workInfo.grossIncome': t('UpdateKYCNew.GrossMonthlyIncome'),
  'incomeInfo.grossIncome': t('UpdateKYCNew.GrossMonthlyIncome'),
  'incomeInfo.hasOtherIncome': t('UpdateKYCNew.otherincomehave'),
  'incomeInfo.sourceIncome': t('UpdateKYCNew.OtherIncomesource'),
})

/** Registration's fields in the words of the income page. Most placeholders repeat the title. */
function forIncome(fields: readonly RegistrationField[]) {
  const placeholders: Texts = {
    'workInfo.workNature': t('NewRegistration.SelectNatureWork'),
    'workAddress.country': t('NewRegistration.SelectCountry'),
    'workAddress.street': t('NewRegistration.WorkAddressStreetPlaceHolder'),
    'workAddress.buildingNumber': t('UpdateKYCNew.Building Number'),
  }
  return withTitles(fields, incomeTitles()).map((field) =>
    // An amount's placeholder is its currency.
    field.as === 'amount'
      ? field
      : { ...field, placeholder: textOf(placeholders, field) ?? field.title },
  )
}

/** The holder's work and income, or the source of income of a holder without work. */
export function incomeFields(update: UpdateKycFlowForm) {
  const work = forIncome(workAsked())
  const earnings = forIncome(earningsAsked())
  if (asksGrossAlone(update)) return asUpdateFields(earnings, { 'incomeInfo.grossIncome': true })
  const { isWorking } = update.workInfo
  // The other questions depend on this answer.
  if (!isWorking) return asUpdateFields(work, { 'workInfo.isWorking': true })
  return asUpdateFields([...work, ...(isWorking === YES ? earnings : [])])
}

/** The other required questions, and the confirmation of all answers. */
export const moreFields = (update: UpdateKycFlowForm) =>
  asUpdateFields(
    withTitles(complianceAsked(), {
      'additionalInfo.usingPurpose': t('UpdateKYCNew.PurposeofusingRudaza'),
    }),
    {
      'additionalInfo.usingPurpose': asks(update, 'purposeOfUseRudaza'),
      placeOfBirth: asks(update, 'PlaceOfBirth'),
      'additionalInfo.hasOtherNationality': asks(update, 'OtherNationality'),
      otherNationality: asks(update, 'OtherNationality'),
      'additionalInfo.hasPolitical': asks(update, 'PEP'),
      PEPDesc: asks(update, 'PEP', 'PEPDesc'),
      'additionalInfo.isAgree': true,
    },
  )
