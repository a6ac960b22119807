import type { Refused } from './core/answer'
import { changes } from './core/changes'
import { publicService } from './core/defineService'
import { or, record, optionalText, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

/** A person in the civil registry. Each member may be empty. Dates are "DD/MM/YYYY". */
export const registryRecord = record({
  FirstNameEn: optionalText,
  SecondNameEn: optionalText,
  ThirdNameEn: optionalText,
  FamilyNameEn: optionalText,
  FirstNameAr: optionalText,
  SecondNameAr: optionalText,
  ThirdNameAr: optionalText,
  FamilyNameAr: optionalText,
  /** "1" male, "2" female */
  Gender: optionalText,
  DateOfBirth: optionalText,
  MotherName: optionalText,
  IDExpiryDate: optionalText,
  IDNumber: optionalText,
  PersonalNumber: optionalText,
  /** The id of a country. */
  PlaceOfBirth: optionalText,
  ProfileImg: optionalText,
})
export type RegistryRecord = ReadBy<typeof registryRecord>

/** Whether the registry lacks something that the person has: a middle name only if the other language has it. */
export function lacks(person: RegistryRecord, member: keyof RegistryRecord) {
  const middle = (['SecondName', 'ThirdName'] as const).find((part) => member.startsWith(part))
  return !person[member] && (!middle || !!person[`${middle}En`] || !!person[`${middle}Ar`])
}

/** A record without the members that the registry lacks. */
export const knownOf = (person: RegistryRecord): Partial<RegistryRecord> =>
  Object.fromEntries(
    Object.entries(person).filter(([member]) => !lacks(person, member as keyof RegistryRecord)),
  )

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
