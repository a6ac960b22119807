import type { Answer } from '../services/core/answer'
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
import { lookupItem, type LookupItem } from '../services/lookups'
import { fetchSlice } from './slices'

const lookup = <Key extends string, Field extends string>(
  action: string,
  key: Key,
  field: Field,
  call: () => Promise<Answer<LookupItem[]>>,
) =>
  fetchSlice(key, `CreditCards/${action}`, {
    field,
    data: rows(lookupItem),
    call,
    freshFor24Hours: (items) => items,
  })

export const fetchCardTypes = lookup('fetchCardType', 'CardTypes', 'cardTypes', getCardTypes)
export const fetchContractTypes = lookup(
  'fetchContractTypes',
  'ContractTypes',
  'contractTypes',
  getContractTypes,
)
export const fetchDeliveryMethods = lookup(
  'fetchDeliveryMethods',
  'DeliveryMethods',
  'deliveryMethods',
  getDeliveryMethods,
)
export const fetchEducationalLevel = lookup(
  'fetchEducationalLevel',
  'EducationalLevel',
  'educationalLevel',
  getEducationalLevels,
)
export const fetchEmploymentLevel = lookup(
  'fetchEmploymentLevel',
  'EmploymentLevel',
  'employmentLevel',
  getEmploymentLevels,
)
export const fetchMaritalStatus = lookup(
  'fetchMaritalStatus',
  'MaritalStatus',
  'maritalStatus',
  getMaritalStatuses,
)
export const fetchMonthlyPayment = lookup(
  'fetchMonthlyPayment',
  'MonthlyPayment',
  'monthlyPayment',
  getMonthlyPayments,
)
export const fetchWorkSector = lookup(
  'fetchWorkSector',
  'WorkSectors',
  'workSectors',
  getWorkSectors,
)
export const fetchVozaShops = lookup('fetchVozaShops', 'VozaShops', 'vozaShops', getVozaShops)

/** Fetched at every visit, so that it comes in the language of the form. */
export const fetchCompaniesList = fetchSlice('CompaniesList', 'CreditCards/fetchCompaniesList', {
  field: 'companiesList',
  data: rows(lookupItem),
  call: getCompanies,
  dated: true,
})
