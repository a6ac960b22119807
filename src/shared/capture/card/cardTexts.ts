import { jordanNow } from '../../../utils/dates'
import { readZone } from './zone'

/** Parsers of the text recognised on a card. They return undefined until all data are found. */

type IdCardFrontText = {
  name: string
  year: string
  birthOfDate: string
  nationalId: string
}
type GazaCardFrontText = { idNo: string; birthDate: string }
type IdCardBackText = {
  /** Dates are "DD/MM/YYYY". */
  birthOfDate: string
  CardIdNumber: string
  NationalNumber: string
  name: string
}
export type ClassicIdCardFrontText = IdCardFrontText
export type ClassicIdCardBackText = IdCardBackText & { ExpiryDate: string }

/** The card has other dates too. Only those before this year are taken for birth dates. */
const MAX_BIRTH_YEAR_GAZA = 2010

/** When several lines match, the last one counts. */
const lastOf = (text: string, read: (line: string) => string | undefined) =>
  text.split('\n').reduce((found, line) => read(line) ?? found, '')

const isDay = (text: string) => {
  const [, month, day] = (/^\d\d(\d\d)(\d\d)$/.exec(text) ?? []).map(Number)
  return !!month && !!day && month <= 12 && day <= 31
}

const writeDay = (text: string, lastYearOf2000s: number) => {
  const [year, month, day] = text.match(/../g)!
  return `${day}/${month}/${Number(year) > lastYearOf2000s ? 19 : 20}${year}`
}

/** Two-digit birth years later than the current one are 19xx. */
const writeBirthDate = (text: string) => writeDay(text, jordanNow().year() % 100)
const writeExpiryDate = (text: string) => writeDay(text, 49)

/** The line of the expiry date, without its label. */
const besideExpiry = (text: string) =>
  lastOf(text, (line) => {
    const label = ['Expiry', 'Expi'].find((word) => line.indexOf(word) > 0)
    return label && line.replace(label, '')
  })

export function GetFrontProcessedText(text: string): IdCardFrontText | undefined {
  const name = lastOf(text, (line) => /^Name?(.*)$/.exec(line)?.[1])
  const nationalId = lastOf(text, (line) => /^\d{10}$/.exec(line.replace(/\D/g, ''))?.[0])
  if (name && nationalId) return { name, year: '', birthOfDate: '', nationalId }
}

/** Parses the front of a Gaza strip card. */
export function GetGazaFrontProcessedText(text: string): GazaCardFrontText | undefined {
  const idNo = lastOf(text, (line) => /^\d{6}$/.exec(line)?.[0])
  const birthDate = lastOf(text, (line) => {
    const [, date, year] = /^((\d{4})\/\d\d\/\d\d)\s+\S/.exec(line) ?? []
    return Number(year) < MAX_BIRTH_YEAR_GAZA ? date : undefined
  })
  if (idNo && birthDate) return { idNo, birthDate }
}

export function GetBackProcessedText(text: string): IdCardBackText | undefined {
  const { documentNumber = '', optionalData = '', birthDate = '' } = readZone(text) ?? {}
  const name = besideExpiry(text)
  if (!documentNumber || !/^\d{10}$/.test(optionalData) || !isDay(birthDate) || !name) return
  return {
    birthOfDate: writeBirthDate(birthDate),
    CardIdNumber: documentNumber,
    NationalNumber: optionalData,
    name,
  }
}

export function ClassicGetFrontProcessedText(text: string): ClassicIdCardFrontText | undefined {
  const name = lastOf(text, (line) => (line.startsWith('Name') ? line : undefined))
  const nationalId = lastOf(text, (line) => /^\s*([1-9]\d{9})\s*$/.exec(line)?.[1])
  if (!name || !nationalId) return
  return {
    name,
    year: lastOf(text, (line) => /^\d{4}$/.exec(line)?.[0]),
    birthOfDate: lastOf(text, (line) => /^(\d\d\/\d\d\/\d{4})(:|$)/.exec(line)?.[1]),
    nationalId,
  }
}

export function ClassicGetBackProcessedText(text: string): ClassicIdCardBackText | undefined {
  const back = GetBackProcessedText(text)
  const zone = readZone(text)
  if (!back || !zone || !isDay(zone.expiryDate)) return
  return { ...back, ExpiryDate: writeExpiryDate(zone.expiryDate) }
}
