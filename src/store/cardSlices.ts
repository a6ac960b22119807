import { getBalance } from '../services/balance'
import { card, getAreas, getCreditCards, getPrepaidCards } from '../services/cards'
import { amountText, or, rows } from '../services/core/read'
import { getCreditCardRequestInfo, requestInfo } from '../services/creditCardServices'
import {
  donationProvider,
  donationService,
  getDonationProviders,
  getDonationServices,
} from '../services/donations'
import { lookupItem } from '../services/lookups'
import { dailyList, fetchSlice } from './slices'

export const fetchCorporateProviders = fetchSlice(
  'corporateProviders',
  'RegistrationFlow/fetchCorporateProviders',
  { field: 'corporateProviders', data: rows(donationProvider), call: getDonationProviders },
)

export const fetchCorporateServices = fetchSlice(
  'corporateServers',
  'RegistrationFlow/fetchCorporateServices',
  { field: 'corporateServices', data: rows(donationService), call: getDonationServices },
)

/**
 * NaN until the server has sent the balance, so that no amount is refused for exceeding it. A
 * failed fetch keeps the last balance.
 */
export const fetchUserBalance = fetchSlice('userBalance', 'UserInfo/fetchUserBalance', {
  field: 'userBalance',
  data: or(amountText, NaN),
  call: () => getBalance(),
  // The pages of a payment open one after the other: they share one request.
  freshFor: 10_000,
  ofHolder: true,
})

export const fetchAllAreas = dailyList(
  'allAreas',
  'Cards/fetchAllAreas',
  'allAreas',
  lookupItem,
  () => getAreas(),
)

/**
 * Null means that the holder has no application and may apply. The initial record only means that
 * no answer has come yet.
 */
export const fetchCreditCardRequestInfo = fetchSlice(
  'creditCardRequestInfo',
  'Cards/fetchCreditCardRequestInfo',
  {
    field: 'CreditCardsRequestInfo',
    data: requestInfo,
    initial: { ccreqstatus: '', ccreqstatusDesc: '' },
    call: () => getCreditCardRequestInfo(),
    ofHolder: true,
  },
)

/** The query for all cards. */
export const allCards = { Status: '0' }

export const fetchCreditCards = fetchSlice('creditCardsList', 'Cards/fetchCreditCards', {
  field: 'CreditCardsList',
  data: rows(card),
  call: getCreditCards,
  ofHolder: true,
})

/**
 * Null means that the wallet has no prepaid cards. The initial empty list only means that no answer
 * has come yet.
 */
export const fetchRudazaCardsList = fetchSlice('rudazaCardList', 'Cards/fetchRudazaCardsList', {
  field: 'RudazaCardList',
  data: or(rows(card), null),
  initial: [],
  call: getPrepaidCards,
  ofHolder: true,
})
