import { appleWallet } from '../platform/appleWallet'
import { privateService } from './defineService'
import { getSecurePinCode } from './core/deviceStorage'
import { httpClient, type RestEnvelope } from './httpClient'

type WalletCard = { mwTokenIdsResponse: { cardId: string; consumerId: string }[] }

const GetConfigurationCards = () =>
  httpClient.get<{ applePay?: boolean }>('Cards/GetConfigurationCard')

/** The server takes the PIN in the address, which must therefore never be written down anywhere. */
const GetCardsListSpeed = (PIN: string, Status: string) =>
  httpClient.get<RestEnvelope<WalletCard[] | null>>('MWCards/cards-list/speed', {
    LanguageID: '1',
    Password: PIN,
    Status,
  })

const VQ_AppleAccessToken = privateService<Record<never, never>, { accessToken_out: string }>(
  'VQ_AppleAccessToken',
  'TL',
)

/** Gets Apple Wallet ready for the holder's cards. The holder is told of nothing, success or failure. */
export async function checkAppleWalletCard() {
  if (!appleWallet.isAvailable) return false
  try {
    if ((await GetConfigurationCards()).applePay !== true) return false
    const [{ data: cards }, access] = await Promise.all([
      GetCardsListSpeed((await getSecurePinCode()) ?? '', '0'),
      VQ_AppleAccessToken(),
    ])
    const tokens = (cards ?? []).flatMap(({ mwTokenIdsResponse }) => mwTokenIdsResponse[0] ?? [])
    if (!tokens[0] || !access) return false
    const ids = tokens.map(({ cardId }) => cardId)
    await appleWallet.signIn(tokens[0].consumerId, access.Data.accessToken_out, ids)
    return true
  } catch {
    return false
  }
}
