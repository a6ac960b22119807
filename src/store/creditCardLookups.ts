import { rows } from '../services/core/read'
import {
  getCardTypes,
  getCompanies,
  getContractTypes,
  getDeliveryMethods,
  getEducationalLevels,
  getEmploymentLevels,
  getMaritalStatuses,
  getMonthlyPayments,
  getVozaShops,
  getWorkSectors,
} from '../services/creditCardServices'
import { lookupItem } from '../services/lookups'
import { dailyList, fetchSlice } from './slices'

export const fetchCardTypes = dailyList(
  'CardTypes',
  'CreditCards/fetchCardType',
  'cardTypes',
  lookupItem,
  getCardTypes,
)
export const fetchContractTypes = dailyList(
  'ContractTypes',
  'CreditCards/fetchContractTypes',
  'contractTypes',
  lookupItem,
  getContractTypes,
)
export const fetchDeliveryMethods = dailyList(
  'DeliveryMethods',
  'CreditCards/fetchDeliveryMethods',
  'deliveryMethods',
  lookupItem,
  getDeliveryMethods,
)
export const fetchEducationalLevel = dailyList(
  'EducationalLevel',
  'CreditCards/fetchEducationalLevel',
  'educationalLevel',
  lookupItem,
  getEducationalLevels,
)
export const fetchEmploymentLevel = dailyList(
  'EmploymentLevel',
  'CreditCards/fetchEmploymentLevel',
  'employmentLevel',
  lookupItem,
  getEmploymentLevels,
)
export const fetchMaritalStatus = dailyList(
  'MaritalStatus',
  'CreditCards/fetchMaritalStatus',
  'maritalStatus',
  lookupItem,
  getMaritalStatuses,
)
export const fetchMonthlyPayment = dailyList(
  'MonthlyPayment',
  'CreditCards/fetchMonthlyPayment',
  'monthlyPayment',
  lookupItem,
  getMonthlyPayments,
)
export const fetchWorkSector = dailyList(
  'WorkSectors',
  'CreditCards/fetchWorkSector',
  'workSectors',
  lookupItem,
  getWorkSectors,
)
export const fetchVozaShops = dailyList(
  'VozaShops',
  'CreditCards/fetchVozaShops',
  'vozaShops',
  lookupItem,
  getVozaShops,
)

/** Fetched at every visit, so that it is in the current language. */
export const fetchCompaniesList = fetchSlice('CompaniesList', 'CreditCards/fetchCompaniesList', {
  field: 'companiesList',
  data: rows(lookupItem),
  call: getCompanies,
  dated: true,
})
