import { PrivateMWBridge } from '../services/bridge'
import { privateService } from '../services/defineService'
import { rowsOf } from './payloads'
import type { LookupItem } from './registrationLookups'
import { fetchSlice } from './slices'

const lookup = <Key extends string, Field extends string>(
  action: string,
  key: Key,
  field: Field,
  apiName: string,
) =>
  fetchSlice(key, `CreditCards/${action}`, {
    field,
    initial: [] as LookupItem[],
    call: privateService<Record<never, never>, LookupItem[]>(apiName, 'TL'),
    map: rowsOf,
    freshFor24Hours: (rows) => rows,
  })

export const fetchCardTypes = lookup('fetchCardType', 'CardTypes', 'cardTypes', 'VQ_CC_GetCardType')
export const fetchContractTypes = lookup(
  'fetchContractTypes',
  'ContractTypes',
  'contractTypes',
  'VQ_CC_GetContractType',
)
export const fetchDeliveryMethods = lookup(
  'fetchDeliveryMethods',
  'DeliveryMethods',
  'deliveryMethods',
  'VQ_CC_GetDeliveryMethods',
)
export const fetchEducationalLevel = lookup(
  'fetchEducationalLevel',
  'EducationalLevel',
  'educationalLevel',
  'VQ_CC_GetEducationallevel',
)
export const fetchEmploymentLevel = lookup(
  'fetchEmploymentLevel',
  'EmploymentLevel',
  'employmentLevel',
  'VQ_CC_GetEmploymentLevel',
)
export const fetchMaritalStatus = lookup(
  'fetchMaritalStatus',
  'MaritalStatus',
  'maritalStatus',
  'VQ_CC_GetMaritalStatus',
)
export const fetchMonthlyPayment = lookup(
  'fetchMonthlyPayment',
  'MonthlyPayment',
  'monthlyPayment',
  'VQ_CC_GetMonthlyPaymnet',
)
export const fetchWorkSector = lookup(
  'fetchWorkSector',
  'WorkSectors',
  'workSectors',
  'VQ_CC_GetWorkSector',
)
export const fetchVozaShops = lookup('fetchVozaShops', 'VozaShops', 'vozaShops', 'VQ_GetVozaShops')

/** Fetched at every visit, so that it comes in the language of the form. */
export const fetchCompaniesList = fetchSlice('CompaniesList', 'CreditCards/fetchCompaniesList', {
  field: 'companiesList',
  initial: [] as LookupItem[],
  call: (query: { LanguageID: string }) =>
    PrivateMWBridge<LookupItem[]>('POST', 'VQ_CC_GetAListCompany', query, {
      isLanguageID: false,
      isUserToken: true,
    }),
  map: rowsOf,
  dated: true,
})
