import { UpdateKYCSaveRequest } from '../services/kycInquiry'
import { isWalletStopped } from '../services/walletStatus'
import type { Ask, Wait } from '../shared/steps'
import { holderNow } from '../store/store'
import { renew } from './useSession'

/**
 * Sends the holder's updated data as part of a step. Every outcome renews the session in the
 * background. For a stopped wallet the step waits for that: the wallet may be usable again, and
 * `goBackButton` would sign the holder out of a stopped one.
 */
export async function sendRecord(
  { ask, wait }: { ask: Ask; wait: Wait },
  record: Record<string, string>,
  otherwise?: Parameters<Ask>[1],
) {
  await ask(UpdateKYCSaveRequest(record), otherwise)
  if (isWalletStopped(holderNow().walletStatus)) await wait(renew())
}
