import { appleWallet } from '../platform/appleWallet'
import { dataOf } from './core/answer'
import { privateService } from './core/defineService'
import { getSecurePinCode } from './core/deviceStorage'
import { filled, flag, or, record, rows } from './core/read'
import { get, getBare } from './core/rest'

const isOffered = () =>
  getBare(
    'Cards/GetConfigurationCard',
    (body) => record({ applePay: or(flag, false) })(body).applePay,
  )

const walletCard = record({
  mwTokenIdsResponse: rows(record({ cardId: filled, consumerId: filled })),
})
/** The server takes the PIN in the address, which must therefore never be written down anywhere. */
const GetCardsListSpeed = (PIN: string, Status: string) =>
  get('MWCards/cards-list/speed', rows(walletCard), { LanguageID: '1', Password: PIN, Status })

const VQ_AppleAccessToken = privateService(
  'VQ_AppleAccessToken',
  'TL',
  [],
  record({ accessToken_out: filled }),
)

/**
 * Gets Apple Wallet ready for the holder's cards. The screens say nothing of it, and the next start
 * of the home page tries again.
 */
export async function checkAppleWalletCard() {
  if (!appleWallet.isAvailable || !dataOf(await isOffered())) return false
  const [cards, access] = await Promise.all([
    GetCardsListSpeed((await getSecurePinCode().catch(() => null)) ?? '', '0'),
    VQ_AppleAccessToken(),
  ])
  const tokens = (dataOf(cards) ?? []).flatMap(
    ({ mwTokenIdsResponse }) => mwTokenIdsResponse[0] ?? [],
  )
  const token = dataOf(access)?.accessToken_out
  if (!tokens[0] || !token) return false
  const ids = tokens.map(({ cardId }) => cardId)
  return appleWallet.signIn(tokens[0].consumerId, token, ids).then(
    () => true,
    () => false,
  )
}
