import type { MWResponse } from '../services/bridge'
import { publicService } from '../services/defineService'
import { languageID } from '../services/core/languageID'
import { jordanFirst, sortRows } from '../utils/sortRows'
import { rowsOf } from './payloads'
import { fetchSlice } from './slices'

/** One row of a lookup list: its code and the text to show. */
export type LookupItem = { Value: string; Txt: string }
export type CityItem = { CityID: string; CityDesc: string }

/** Without a reply the fetch fails, and the old list stays. */
const answered = async <Data>(call: Promise<MWResponse<Data> | null>) => {
  const reply = await call
  if (!reply) throw new Error('An empty reply')
  return reply
}

const lookup = <Key extends string, Field extends string, Row = LookupItem>(
  action: string,
  key: Key,
  field: Field,
  apiName: string,
  order: (rows: Row[]) => Row[] = (rows) => rows,
  language = () => '1',
) => {
  const call = publicService<{ LanguageID: string }, Row[]>(apiName)
  return fetchSlice(key, `RegistrationFlow/${action}`, {
    field,
    initial: [] as Row[],
    call: () => answered(call({ LanguageID: language() })),
    map: (reply) => order(rowsOf(reply)),
    freshFor24Hours: (rows) => rows,
  })
}

export const fetchAllCountries = lookup(
  'fetchAllCountries',
  'allCountries',
  'allCountries',
  'VQ_GetAllCountries',
  jordanFirst,
)
export const fetchNationalities = lookup(
  'fetchNationalities',
  'nationalities',
  'nationalities',
  'VQ_GetNationality',
  jordanFirst,
)
export const fetchPlaceOfResidency = lookup(
  'fetchPlaceOfResidency',
  'placeOfResidency',
  'placeOfResidency',
  'VQ_GetPlace_of_Residency',
  jordanFirst,
)
export const fetchCities = lookup(
  'fetchCities',
  'cities',
  'cities',
  'VQ_GetCities',
  (cities: CityItem[]) => sortRows(cities, 'CityDesc'),
  languageID,
)
export const fetchResidencyReason = lookup(
  'fetchResidencyReason',
  'residencyReason',
  'residencyReason',
  'VQ_GetResidancyReason',
)
export const fetchWalletPurpose = lookup(
  'fetchWalletPurpose',
  'WalletPurpose',
  'walletPurpose',
  'VQ_GetWalletpurpose',
)
export const fetchWorkNature = lookup(
  'fetchWorkNature',
  'workNature',
  'workNature',
  'VQ_GetWorkNature',
)
export const fetchPEP = lookup('fetchPEP', 'pep', 'pep', 'VQ_GetPEPLIST')
export const fetchNationality = lookup(
  'fetchNationality',
  'nationality',
  'nationality',
  'VQ_GetIDTypeByNationality',
)

const idTypesOf = publicService<{ LanguageID: string; NationalityCode?: string }, LookupItem[]>(
  'VQ_GetIDTypeByNationality',
)
export const fetchIDTypes = fetchSlice('idTypes', 'RegistrationFlow/fetchIDTypes', {
  field: 'idTypes',
  initial: [] as LookupItem[],
  call: ({ NationalityCode }: { NationalityCode?: string }) =>
    answered(idTypesOf({ LanguageID: '1', NationalityCode })),
  map: (reply) => sortRows(rowsOf(reply), 'Txt'),
})
