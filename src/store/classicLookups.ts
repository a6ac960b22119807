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
  translatedItem,
} from '../services/lookups'
import { dailyList, fetchSlice } from './slices'

export const fetchAllCountries = dailyList(
  'allCountries',
  'RegistrationFlow/fetchAllCountries',
  'allCountries',
  translatedItem,
  getCountries,
)
export const fetchNationalities = dailyList(
  'nationalities',
  'RegistrationFlow/fetchNationalities',
  'nationalities',
  translatedItem,
  getNationalities,
)
export const fetchPlaceOfResidency = dailyList(
  'placeOfResidency',
  'RegistrationFlow/fetchPlaceOfResidency',
  'placeOfResidency',
  translatedItem,
  getPlacesOfResidency,
)
export const fetchResidencyReason = dailyList(
  'residencyReason',
  'RegistrationFlow/fetchResidencyReason',
  'residencyReason',
  translatedItem,
  getResidencyReasons,
)
export const fetchWalletPurpose = dailyList(
  'WalletPurpose',
  'RegistrationFlow/fetchWalletPurpose',
  'walletPurpose',
  translatedItem,
  getWalletPurposes,
)
export const fetchWorkNature = dailyList(
  'workNature',
  'RegistrationFlow/fetchWorkNature',
  'workNature',
  translatedItem,
  getWorkNatures,
)
export const fetchPEP = dailyList(
  'pep',
  'RegistrationFlow/fetchPEP',
  'pep',
  translatedItem,
  getPoliticalPositions,
)
export const fetchNationality = dailyList(
  'nationality',
  'RegistrationFlow/fetchNationality',
  'nationality',
  translatedItem,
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
  data: rows(translatedItem),
  call: getIDTypes,
})
