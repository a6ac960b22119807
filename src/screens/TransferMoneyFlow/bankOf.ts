import type { LookupItem } from '../../services/lookups'

/** Names and ids of the banks in the payment network's list, by the bank code in an IBAN. */
const banks: Record<string, { names: string[]; ids: string[] }> = {
  UBSI: { names: ['Bank Al etihad'], ids: ['UBSIJOAX'] },
  SGME: { names: ['Societe Bank'], ids: ['SGMEJOAM'] },
  SCBL: { names: ['Standard Chartered Bank'], ids: ['SCBLJOAX'] },
  RJHI: { names: ['Alrajhi Bank'], ids: ['RJHIJOAM'] },
  NBOK: { names: ['NBK', 'National Bank of Kuwait - Jordan'], ids: ['NBOKJOAM'] },
  JONB: { names: ['Ahli Bank'], ids: ['JONBJOAX'] },
  JKBA: { names: ['Jordan Kuwait Bank'], ids: ['JKBAJOA0'] },
  JIFB: { names: ['Invest Bank'], ids: ['JIFBJOAM'] },
  JIBA: { names: ['Islamic Bank'], ids: ['JIBAJOAM', 'JIBAJOA0'] },
  JGBA: { names: ['Commercial Bank'], ids: ['JGBAJOAM'] },
  JDIB: { names: ['Safwa Bank'], ids: ['JDIBJOAM'] },
  IIBA: { names: ['Arab Islamic Bank'], ids: ['IIBAJOAM'] },
  HBHO: { names: ['Housing Bank'], ids: ['HBHOJOAX', 'HBHOJOA0'] },
  EFBK: { names: ['Capital Bank'], ids: ['EFBK', 'EFBKJOA0', 'EFBKJOAM'] },
  CITI: { names: ['Citi Bank'], ids: ['CITIJOAX', 'CITIJOAM'] },
  CAAB: { names: ['Cairo Amman Bank'], ids: ['CAABJOAM'] },
  BLOM: { names: ['Blom Bank'], ids: ['BLOMJOAM'] },
  BJOR: { names: ['Bank of Jordan'], ids: ['BJORJOAX', 'BJORJOA0'] },
  ARLB: { names: ['Egyptian Land Bank'], ids: ['ARLBJOAM'] },
  ARAB: { names: ['Arab Bank'], ids: ['ARABJOAX', 'ARABJOA0'] },
  AJIB: { names: ['AJIB'], ids: ['AJIBJOAX', 'AJIBJOA0'] },
  ABCJ: { names: ['Bank ABC'], ids: ['ABCJJOAM', 'ABCJJOA0'] },
}

/** Finds an account's bank by the code that follows the country and the check digits. */
export function bankOf(iban: string, participants: LookupItem[]) {
  const code = iban.slice(4, 8)
  if (!Object.hasOwn(banks, code)) return undefined
  const { names, ids } = banks[code]!
  return participants.find(({ Value, Txt }) => names.includes(Txt) || ids.includes(Value))
}
