import { appleWallet } from '../platform/appleWallet'
import { GetConfigurationCardsV2 } from './Configuration'
import { dataOf } from './core/answer'
import { privateService } from './core/defineService'
import { nonEmptyText, firstRow, flag, or, record, rows } from './core/read'
import { get, getBare } from './core/rest'

const GetConfigurationCards = () =>
  getBare(
    'Cards/GetConfigurationCard',
    (body) => record({ applePay: or(flag, false) })(body).applePay,
  )

/** Whether this phone and the server support adding cards to Apple Wallet. */
export const isAppleWalletOffered = async () =>
  appleWallet.isAvailable && !!dataOf(await GetConfigurationCards())

const walletCard = record({
  mwTokenIdsResponse: rows(record({ cardId: nonEmptyText, consumerId: nonEmptyText })),
})
/** The server takes the PIN as a query parameter: never log this URL. */
export const GetCardsListSpeed = (PIN: string, Status: string) =>
  get('MWCards/cards-list/speed', rows(walletCard), { LanguageID: '1', Password: PIN, Status })

export const VQ_AppleAccessToken = privateService(
  'VQ_AppleAccessToken',
  'TL',
  [],
  record({ accessToken_out: nonEmptyText }),
  { success: 'data' },
)

const named = ['ExpDate', 'Las4Digit'] as const
type NamedCard = { ExpDate: string; Las4Digit: string }

const VQ_TokenIDs = privateService(
  'VQ_TokenIDs',
  'TL',
  named,
  firstRow(record({ cardId: nonEmptyText, consumerId: nonEmptyText })),
  { success: 'data' },
)
const VQ_TokenRegistration = privateService('VQ_TokenRegistration', 'TL', named)

/** Whether a card is in Apple Wallet, or could be added. Any failure counts as impossible. */
export async function findInAppleWallet(card: NamedCard) {
  if (!appleWallet.isAvailable) return 'impossible'
  const switches = dataOf(await GetConfigurationCardsV2())
  const valueOf = (name: string) =>
    switches?.find(({ typeOfConfiguration }) => typeOfConfiguration === name)?.valueOfConfiguration
  const isRegistered = valueOf('EnableTokenRegistration')
  if (!valueOf('ApplePay') || isRegistered === undefined) return 'impossible'
  const ids = dataOf(await VQ_TokenIDs(card))
  if (!ids) return 'impossible'
  if (isRegistered) await VQ_TokenRegistration(card)
  return appleWallet.find(ids.cardId).catch(() => 'impossible' as const)
}

/**
 * Lets the holder add a card to Apple Wallet. "new": added now, "old": it was there already,
 * "left": the holder cancelled. A newly linked card has to be registered first.
 */
export async function addToAppleWallet(card: NamedCard, { isNew = false } = {}) {
  if (isNew) await VQ_TokenRegistration(card)
  const ids = dataOf(await VQ_TokenIDs(card))
  if (!ids) return 'failed'
  const access = dataOf(await VQ_AppleAccessToken())
  try {
    if (await appleWallet.add(ids, access?.accessToken_out)) return 'new'
    return (await appleWallet.find(ids.cardId)) === 'added' ? 'old' : 'left'
  } catch {
    return 'failed'
  }
}
