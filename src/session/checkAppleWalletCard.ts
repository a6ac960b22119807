import { appleWallet } from '../platform/appleWallet'
import {
  GetCardsListSpeed,
  isAppleWalletOffered,
  VQ_AppleAccessToken,
} from '../services/appleWallet'
import { dataOf } from '../services/core/answer'
import { withPin } from './holderPin'

/**
 * Signs the holder in to Apple Wallet, so that their cards can be added there. A failure is not shown:
 * the home page tries again when it is next opened.
 */
export async function checkAppleWalletCard() {
  if (!(await isAppleWalletOffered())) return false
  const [cards, access] = await Promise.all([
    withPin((pin) => GetCardsListSpeed(pin, '0')),
    VQ_AppleAccessToken(),
  ])
  const tokens = dataOf(cards)?.flatMap(({ mwTokenIdsResponse }) => mwTokenIdsResponse[0] ?? [])
  const token = dataOf(access)?.accessToken_out
  if (!tokens?.[0] || !token) return false
  const ids = tokens.map(({ cardId }) => cardId)
  return appleWallet.signIn(tokens[0].consumerId, token, ids).then(
    () => true,
    () => false,
  )
}
