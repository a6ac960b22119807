import type { Answer } from '../services/core/answer'
import { rows, type Read } from '../services/core/read'
import {
  codeItem,
  deliveryService,
  getCancelReasons,
  getCountryCurrencies,
  getDeliveryServices,
  getDeliveryTemplate,
  getDestCountries,
  getMexicoStates,
  getRecipientRelationships,
  getRecipients,
  getRemittances,
  getSendingReasons,
  getUSAStates,
  mexicoState,
  remittance,
  templateField,
  type SavedRecipients,
} from '../services/remittances'
import { fetchSlice } from './slices'

/** Lists that seldom change. */
const reference = <Key extends string, Field extends string, Row>(
  action: string,
  key: Key,
  field: Field,
  row: Read<Row>,
  call: () => Promise<Answer<Row[]>>,
) =>
  fetchSlice(key, `InternationalRemittances/${action}`, {
    field,
    data: rows(row),
    call,
    freshFor24Hours: (items) => items,
  })

export const fetchDestCountry = reference(
  'fetchDestCountry',
  'destCountry',
  'DestCountry',
  codeItem,
  getDestCountries,
)
export const fetchUSAStates = reference(
  'fetchUSAStates',
  'usaStates',
  'USAStates',
  codeItem,
  getUSAStates,
)
export const fetchMexicoCityStates = reference(
  'fetchMexicoCityStates',
  'mexicoCityStates',
  'MexicoCityState',
  mexicoState,
  getMexicoStates,
)
export const fetchRecipientRelationship = reference(
  'fetchRecipientRelationship',
  'recipientRelationship',
  'RecipientRelationship',
  codeItem,
  getRecipientRelationships,
)
export const fetchReasons = reference(
  'fetchReasons',
  'irReasons',
  'IRReasons',
  codeItem,
  getSendingReasons,
)

export const fetchCountryCurrencies = fetchSlice(
  'countryCurrencies',
  'InternationalRemittances/fetchCountryCurrencies',
  { field: 'CountryCurrencies', data: rows(codeItem), call: getCountryCurrencies },
)

export const fetchDeliveryService = fetchSlice(
  'deliveryService',
  'InternationalRemittances/fetchDeliveryService',
  { field: 'DeliveryService', data: rows(deliveryService), call: getDeliveryServices },
)

export const fetchDeliveryTemplate = fetchSlice(
  'deliveryTemplate',
  'InternationalRemittances/fetchDeliveryTemplate',
  { field: 'DeliveryTemplate', data: rows(templateField), call: getDeliveryTemplate },
)

export const fetchRemittanceRecipient = fetchSlice(
  'remittanceRecipients',
  'InternationalRemittances/fetchRemittanceRecipient',
  {
    field: 'RemittanceRecipient',
    data: (): SavedRecipients | null => null,
    call: () => getRecipients(),
    ofHolder: true,
  },
)

export const fetchCancelReasons = fetchSlice(
  'cancelReasons',
  'InternationalRemittances/fetchCancelReasons',
  { field: 'IRCancelReasons', data: rows(codeItem), call: getCancelReasons },
)

export const fetchRemittanceHistory = fetchSlice(
  'irRemittanceHistory',
  'InternationalRemittances/fetchRemittanceHistory',
  {
    field: 'IRRemittanceHistory',
    data: rows(remittance),
    call: () => getRemittances(),
    ofHolder: true,
  },
)
