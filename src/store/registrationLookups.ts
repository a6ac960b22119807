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
} from '../services/lookups'
import { dailyList, fetchSlice } from './slices'

export const fetchAllCountries = dailyList(
  'allCountries',
  'RegistrationFlow/fetchAllCountries',
  'allCountries',
  lookupItem,
  getCountries,
)
export const fetchNationalities = dailyList(
  'nationalities',
  'RegistrationFlow/fetchNationalities',
  'nationalities',
  lookupItem,
  getNationalities,
)
export const fetchPlaceOfResidency = dailyList(
  'placeOfResidency',
  'RegistrationFlow/fetchPlaceOfResidency',
  'placeOfResidency',
  lookupItem,
  getPlacesOfResidency,
)
export const fetchResidencyReason = dailyList(
  'residencyReason',
  'RegistrationFlow/fetchResidencyReason',
  'residencyReason',
  lookupItem,
  getResidencyReasons,
)
export const fetchWalletPurpose = dailyList(
  'WalletPurpose',
  'RegistrationFlow/fetchWalletPurpose',
  'walletPurpose',
  lookupItem,
  getWalletPurposes,
)
export const fetchWorkNature = dailyList(
  'workNature',
  'RegistrationFlow/fetchWorkNature',
  'workNature',
  lookupItem,
  getWorkNatures,
)
export const fetchPEP = dailyList(
  'pep',
  'RegistrationFlow/fetchPEP',
  'pep',
  lookupItem,
  getPoliticalPositions,
)
export const fetchNationality = dailyList(
  'nationality',
  'RegistrationFlow/fetchNationality',
  'nationality',
  lookupItem,
  getAllIDTypes,
)

export const fetchCities = dailyList(
  'cities',
  'RegistrationFlow/fetchCities',
  'cities',
  cityItem,
  () => getCities({}),
)

export const fetchIDTypes = fetchSlice('idTypes', 'RegistrationFlow/fetchIDTypes', {
  field: 'idTypes',
  data: rows(lookupItem),
  call: getIDTypes,
})
