import dayjs from 'dayjs'
import { t, type TextKey } from '../../i18n'
import type { AskedField } from '../../shared/askedFields'
import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import { YES } from '../../store/registration'
import {
  arabicReplaceRegEx,
  jobTitleSpecialCharsReplaceRegEx,
  keepLetters,
  numberReplaceRegEx,
  specialCharsReplaceRegEx,
} from '../../utils/inputRules'
import { inLatin } from '../../utils/rules'
import { jordanAddressAsked } from '../Registration/asked/address'
import { complianceAsked } from '../Registration/asked/compliance'
import { birthDateAsked, genderAsked } from '../Registration/asked/identity'
import { papersAsked } from '../Registration/asked/papers'
import { incomeAsked as earningsAsked, workAsked } from '../Registration/asked/work'
import { fromCard } from './corrections'
import { asks, asksGrossAlone, held, isJordanian, isOpen } from './inquiry'

type Asked = AskedField<UpdateKycFlowForm>
type Identity = AskedField<Pick<UpdateKycFlowForm, 'identity'>>

/** A field of any table. */
type Plain = {
  title?: string
  name: string
  as: string
  keeps?: string
  rules?: unknown[]
  isRequired?: unknown
}

/**
 * What registration asks, as an update does: countries and cities go by their ids, and no question has an
 * answer before its holder gives one. With `isAsked` only these.
 */
const anew = (fields: readonly Plain[], isAsked?: Partial<Record<string, boolean>>) =>
  fields
    .filter(({ name }) => !isAsked || isAsked[name])
    .map((field) => {
      if (field.keeps === 'name') return { ...field, keeps: 'id' }
      if (field.as !== 'choice') return field
      return { ...field, rules: [(answer: unknown) => !answer && t('UpdateKYCNew.Required!')] }
    }) as unknown as Asked[]

/** The same with a title that suits an update. */
const titled = (fields: readonly Plain[], titles: Partial<Record<string, string>>) =>
  fields.map((field) => ({ ...field, title: titles[field.name] ?? field.title }))

/** The kind of the additional document is asked for, or isn't known although its photo is. */
const asksKind = (update: UpdateKycFlowForm) =>
  asks(update, 'OtherDoc_IMGBK_PATH') ||
  (asks(update, 'OtherDoc_IMGFRNT_PATH') && !held(update, 'OtherDoc_IMGBK_PATH'))

/** Of the papers only what a holder can choose: the rest is how the server knows them. */
export function papersAnew(update: UpdateKycFlowForm) {
  const papers: readonly Plain[] = papersAsked(update)
  const asked = titled(papers, {
    additionalDocs: t('UpdateKYCNew.SelectyourAdditionalDocument'),
  }).map((field) => ({ ...field, isRequired: undefined }))
  const choices = anew(asked, {
    permanentCountry: asks(update, 'Perm_AddressCountry'),
    additionalDocs: asksKind(update),
  })
  // The photo of one document says nothing about another.
  const photo = { as: 'own', hangsOn: ['additionalDocs'] }
  return choices.concat(
    anew([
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

/** Who the holder is, as far as the server asks for it and no card has told it. */
export function identityAnew(update: UpdateKycFlowForm) {
  const required = t('UpdateKYCNew.Required!')
  const isPassport = held(update, 'IDType').toLowerCase().includes('passport')
  const name = (part: string, title: string, language: 'En' | 'Ar') =>
    ({
      name: `identity.${part}${language}`,
      as: 'text',
      title: t(`UpdateKYCNew.${title}(${language.toUpperCase()})` as TextKey),
      maxLength: 25,
      filter: language === 'En' ? keepLetters : arabicReplaceRegEx,
      rules: language === 'En' ? [inLatin] : [],
      // A first and a last name may be corrected, but not taken away. Some holders have no Arabic one.
      isRequired: () =>
        asks(update, `${part}${language}`) ||
        (/^(First|Last)/.test(part) && !!held(update, `${part}${language}`)),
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
      filter: specialCharsReplaceRegEx,
      required,
    },
    {
      name: 'identity.PersonalNumber',
      as: 'text',
      title: t('UpdateKYCNew.PersonalNumber'),
      keyboardType: 'number-pad',
      maxLength: 20,
      filter: numberReplaceRegEx,
    },
    {
      name: 'identity.idExpiryDate',
      as: 'date',
      title: t(isPassport ? 'UpdateKYCNew.passportExp' : 'UpdateKYCNew.DocumentExpiry'),
      minimum: dayjs().subtract(7, 'day').format('YYYY-MM-DD'),
      maximum: '2050-10-01',
      first: dayjs().add(7, 'day').format('YYYY-MM-DD'),
      required,
    },
  ]
  const names = (['En', 'Ar'] as const).flatMap((language) =>
    parts.map(([part, title]) => name(part, title, language)),
  )
  const fieldName = ({ name }: Identity) => name.replace('identity.', '')
  const told = fromCard(update)
  const isAsked = (field: Identity) => {
    const own = fieldName(field)
    if (own === 'PersonalNumber' && isJordanian(update)) return false
    return isOpen(update, own) && !(own in told)
  }
  return [...names, ...others].filter(isAsked) as unknown as Asked[]
}

/** Arabic letters stay in sight: a rule objects to them. */
const typedStreet = { maxLength: 150, filter: jobTitleSpecialCharsReplaceRegEx }

export const homeAnew = () =>
  anew(
    jordanAddressAsked().map((field) => ({
      ...field,
      ...(field.name === 'customerAddress.street' && typedStreet),
    })),
  )

/** The work and what it brings, or what somebody without work lives on. */
export function incomeAnew(update: UpdateKycFlowForm) {
  if (asksGrossAlone(update)) return anew(earningsAsked(), { 'incomeInfo.grossIncome': true })
  const { isWorking } = update.workInfo
  // The first answer decides what else there is to ask.
  if (!isWorking) return anew(workAsked(), { 'workInfo.isWorking': true })
  return anew([...workAsked(), ...(isWorking === YES ? earningsAsked() : [])])
}

/** Whatever else was asked for, and the holder's word for all of it. */
export const moreAnew = (update: UpdateKycFlowForm) =>
  anew(
    titled(complianceAsked(), {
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
