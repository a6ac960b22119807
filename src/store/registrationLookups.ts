import type { Answer } from '../services/core/answer'
import { rows } from '../services/core/read'
import {
  cityItem,
  getAllIDTypes,
  getCities,
  getCountries,
  getIDTypes,
  getNationalities,
  getPlacesOfResidency,
  getPoliticalPositions,
  getResidencyReasons,
  getWalletPurposes,
  getWorkNatures,
  lookupItem,
  type LookupItem,
} from '../services/lookups'
import { fetchSlice } from './slices'

const lookup = <Key extends string, Field extends string>(
  action: string,
  key: Key,
  field: Field,
  call: () => Promise<Answer<LookupItem[]>>,
) =>
  fetchSlice(key, `RegistrationFlow/${action}`, {
    field,
    data: rows(lookupItem),
    call,
    freshFor24Hours: (items) => items,
  })

export const fetchAllCountries = lookup(
  'fetchAllCountries',
  'allCountries',
  'allCountries',
  getCountries,
)
export const fetchNationalities = lookup(
  'fetchNationalities',
  'nationalities',
  'nationalities',
  getNationalities,
)
export const fetchPlaceOfResidency = lookup(
  'fetchPlaceOfResidency',
  'placeOfResidency',
  'placeOfResidency',
  getPlacesOfResidency,
)
export const fetchResidencyReason = lookup(
  'fetchResidencyReason',
  'residencyReason',
  'residencyReason',
  getResidencyReasons,
)
export const fetchWalletPurpose = lookup(
  'fetchWalletPurpose',
  'WalletPurpose',
  'walletPurpose',
  getWalletPurposes,
)
export const fetchWorkNature = lookup('fetchWorkNature', 'workNature', 'workNature', getWorkNatures)
export const fetchPEP = lookup('fetchPEP', 'pep', 'pep', getPoliticalPositions)
export const fetchNationality = lookup(
  'fetchNationality',
  'nationality',
  'nationality',
  getAllIDTypes,
)

export const fetchCities = fetchSlice('cities', 'RegistrationFlow/fetchCities', {
  field: 'cities',
  data: rows(cityItem),
  call: () => getCities({}),
  freshFor24Hours: (cities) => cities,
})

export const fetchIDTypes = fetchSlice('idTypes', 'RegistrationFlow/fetchIDTypes', {
  field: 'idTypes',
  data: rows(lookupItem),
  call: getIDTypes,
})
