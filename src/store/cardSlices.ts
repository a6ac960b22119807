import { getBalance, amountText } from '../services/balance'
import { card, getAreas, getCreditCards, getPrepaidCards } from '../services/cards'
import { or, rows } from '../services/core/read'
import { getCreditCardRequestInfo, requestInfo } from '../services/creditCardServices'
import {
  donationProvider,
  donationService,
  getDonationProviders,
  getDonationServices,
} from '../services/donations'
import { lookupItem } from '../services/lookups'
import { withCardIds } from './cardSalt'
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
 * Not a number until the server has told it, so that no amount is refused for exceeding it. A fetch
 * that fails leaves the last balance known.
 */
export const fetchUserBalance = fetchSlice('userBalance', 'UserInfo/fetchUserBalance', {
  field: 'userBalance',
  data: or(amountText, NaN),
  call: () => getBalance(),
  // The pages of one payment open one after the other.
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

/** Without a record the holder may apply; an empty one only says that no answer came yet. */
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

/** How the card lists are asked for every card. */
export const allCards = { Status: '0' }

export const fetchCreditCards = fetchSlice('creditCardsList', 'Cards/fetchCreditCards', {
  field: 'CreditCardsList',
  data: rows(card),
  call: withCardIds(getCreditCards),
  ofHolder: true,
})

/** A wallet without prepaid cards has no list; an empty one only says that no answer came yet. */
export const fetchRudazaCardsList = fetchSlice('rudazaCardList', 'Cards/fetchRudazaCardsList', {
  field: 'RudazaCardList',
  data: or(rows(card), null),
  initial: [],
  call: withCardIds(getPrepaidCards),
  ofHolder: true,
})
