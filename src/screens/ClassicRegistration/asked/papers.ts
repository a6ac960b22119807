import { t } from '../../../i18n'
import type { RegistrationForm } from '../../../store/classicForms'
import { idTypes } from '../../../utils/idTypes'

type Papers = Pick<RegistrationForm, 'Nationality' | 'IDType'>

export const hasNationalId = ({ IDType }: Papers) => IDType?.Value === idTypes.nationalId
export const hasPassport = ({ IDType }: Papers) => IDType?.Value === idTypes.passport

/** Syrian refugees' cards have no expiry date. */
export const isSyrianRefugee = ({ Nationality, IDType }: Papers) =>
  Nationality?.Value === 'SYR' && IDType?.Value === idTypes.refugees

const withBack: string[] = [idTypes.gazaStrip, idTypes.sonsOfJordanianWomen, idTypes.nationalId]
export const hasBack = ({ IDType }: Papers) => withBack.includes(IDType?.Value ?? '')

/** The sides of the document to photograph, with their labels. */
export const sidesOf = (papers: Papers) => [
  {
    name: 'CardFrontSideImage' as const,
    label: t(hasPassport(papers) ? 'Registration.PassportImage' : 'Registration.DocumentFrontSide'),
  },
  ...(hasBack(papers)
    ? [{ name: 'CardBackSideImage' as const, label: t('Registration.DocumentBackSide') }]
    : []),
]

/** How many parts a name has on the document, and whether they are in Arabic too. */
export type NameRule = { count: 2 | 3 | 4; isArabic: boolean }

/** By nationality for passports and refugees' cards, and by ID type for other documents. */
const counts: Record<string, NameRule['count']> = Object.fromEntries([
  ...['MAR', 'DZA', 'MRT'].map((code) => [code, 2]),
  ...['ARE', 'SOM', 'LBN', 'SAU', 'IRQ', 'SYR', 'PSE', 'TUN', 'AFG'].map((code) => [code, 3]),
  ...['OMN', 'QAT', 'BHR', 'KWT', 'SDN', 'EGY', 'YEM', 'LBY'].map((code) => [code, 4]),
  [idTypes.gazaStrip, 4],
  [idTypes.sonsOfJordanianWomen, 4],
  [idTypes.temporaryPassport, 4],
  [idTypes.nationalId, 4],
])

export function nameRuleOf(papers: Papers): NameRule {
  const { Nationality, IDType } = papers
  const isForeign = hasPassport(papers) || IDType?.Value === idTypes.refugees
  const code = (isForeign ? Nationality : IDType)?.Value ?? ''
  return { count: counts[code] ?? 2, isArabic: code in counts && code !== 'SOM' }
}

/** For a holder's record, where refugees of every nationality have three names. */
export const nameRuleOfHolder = (papers: Papers): NameRule =>
  papers.IDType?.Value === idTypes.refugees ? { count: 3, isArabic: true } : nameRuleOf(papers)
