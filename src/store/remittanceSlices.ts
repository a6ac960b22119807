import { rows } from '../services/core/read'
import {
  codeItem,
  currency,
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
import { dailyList, fetchSlice } from './slices'

export const fetchDestCountry = dailyList(
  'destCountry',
  'InternationalRemittances/fetchDestCountry',
  'DestCountry',
  codeItem,
  getDestCountries,
)
export const fetchUSAStates = dailyList(
  'usaStates',
  'InternationalRemittances/fetchUSAStates',
  'USAStates',
  codeItem,
  getUSAStates,
)
export const fetchMexicoCityStates = dailyList(
  'mexicoCityStates',
  'InternationalRemittances/fetchMexicoCityStates',
  'MexicoCityState',
  mexicoState,
  getMexicoStates,
)
export const fetchRecipientRelationship = dailyList(
  'recipientRelationship',
  'InternationalRemittances/fetchRecipientRelationship',
  'RecipientRelationship',
  codeItem,
  getRecipientRelationships,
)
export const fetchReasons = dailyList(
  'irReasons',
  'InternationalRemittances/fetchReasons',
  'IRReasons',
  codeItem,
  getSendingReasons,
)

export const fetchCountryCurrencies = fetchSlice(
  'countryCurrencies',
  'InternationalRemittances/fetchCountryCurrencies',
  { field: 'CountryCurrencies', data: rows(currency), call: getCountryCurrencies },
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
