import { changes, shows } from './core/changes'
import { privateService, publicService } from './core/defineService'
import { anything, rows } from './core/read'
import { card } from './cards'
import { lookupItem } from './lookups'

/**
 * Further card services of the middleware. No page shows their replies, so these are not validated.
 */
const cardParams = ['CardNumber', 'ExpDate'] as const
const tokenParams = ['ExpDate', 'Las4Digit'] as const

export const VQ_CardsListTokens = privateService('VQ_CardsListTokens', 'TL', ['Status'], anything)
export const GetCardPeriodTypes = privateService('VQ_GetCardPeriodTypesPOST', 'TL', [], anything)
export const GetCardTransactionTypesPOST = privateService(
  'VQ_GetCardTransactionTypesPOST',
  'TL',
  [],
  anything,
)
export const VQ_CC_GetAreaNames = privateService('VQ_CC_GetAreaNames', 'TL', [], rows(lookupItem))
export const VQ_ViewCardCVV = privateService('VQ_ViewCardCVV', 'TL', cardParams, anything)
export const ResetCardPINCounter = changes(
  [],
  privateService('VQ_ResetCardPINCounter', 'TL', ['ExpDate', 'CardNumber']),
)

/** Suspends a card in the phone's own wallet. */
export const VQ_TokenCardSuspend = changes(
  ['cards'],
  privateService('VQ_TokenCardSuspend', 'TL', tokenParams),
)
export const VQ_AppleAccessTokenPublic = publicService(
  'VQ_AppleAccessTokWithoutTok',
  ['WalletId', 'LanguageID'],
  anything,
  { fixed: { LanguageID: 1 } },
)

/** Virtual cards, which have no plastic card. */
export const RudazaVCardList = shows(
  ['cards'],
  privateService('RudazaVCardList', 'TLN', [], rows(card)),
)
export const RudazaVCardHistory = shows(
  ['transactions'],
  privateService('RudazaVCardHistory', 'TLN', [], anything),
)
export const RudazaVCardCVV = privateService('RudazaVCardCVV', 'TLN', cardParams, anything)
export const RudazaVCardListLimit = privateService(
  'RudazaVCardListLimit',
  'TLN',
  cardParams,
  anything,
)
export const RudazaVCardReload = changes(
  ['cards', 'balance'],
  privateService('RudazaVCardReload', 'TLN', ['ExpDate', 'Amount', 'CardNumber']),
)
export const RudazaVCardDeductAmount = changes(
  ['cards', 'balance'],
  privateService('RudazaVCardDeductAmount', 'TLN', [...cardParams, 'Amount']),
)
export const RudazaVCardChangeStatus = changes(
  ['cards'],
  privateService('RudazaVCardChangeStatus', 'TLN', [
    'ExpDate',
    'Action',
    'PIN',
    'CardNumber',
    'Status',
  ]),
)
