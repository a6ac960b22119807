import type { Refused } from './core/answer'
import { changes } from './core/changes'
import { publicService } from './core/defineService'
import { nonEmptyText, or, record, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

/** A text without blanks around it, or nothing. */
const known = or(nonEmptyText, '')

/** A person in the civil registry. Each member may be empty. Dates are "DD/MM/YYYY". */
export const registryRecord = record({
  FirstNameEn: known,
  SecondNameEn: known,
  ThirdNameEn: known,
  FamilyNameEn: known,
  FirstNameAr: known,
  SecondNameAr: known,
  ThirdNameAr: known,
  FamilyNameAr: known,
  /** "1" male, "2" female */
  Gender: known,
  DateOfBirth: known,
  MotherName: known,
  IDExpiryDate: known,
  IDNumber: known,
  PersonalNumber: known,
  /** The id of a country. */
  PlaceOfBirth: known,
  ProfileImg: known,
})
export type RegistryRecord = ReadBy<typeof registryRecord>

/**
 * Whether a refusal says nothing about the person: the civil registry is down (-2), or the server
 * didn't ask it, which a refusal without a code means.
 */
export const isRegistryDown = ({ code }: Refused) => code === -2 || Number.isNaN(code)

/**
 * Looks up the holder of a card in the civil registry. The data is null when there is no record.
 * The refusal code -2 means that the registry is down. `BirthDate` is "DD/MM/YYYY", `DocID` the
 * number of the card itself.
 */
export const GetCSPDInfo = publicService(
  'VQ_KYC_CSPDDataInfo',
  ['LanguageID', 'MSISDN', 'BirthDate', 'DocID', 'NID'],
  or(registryRecord, null),
  { fixed: { LanguageID: '1' }, success: 'one' },
)

/** Creates the wallet for a registration that the server has stored. The PIN is set afterwards. */
export const RegisterWalletNew = changes([], (registration: Record<string, string>) =>
  CrudService.Create('Registrations/RegisterWalletNew', registration),
)
