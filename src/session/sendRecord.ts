import { UpdateKYCSaveRequest } from '../services/kycInquiry'
import { isWalletStopped } from '../services/walletStatus'
import type { Ask, Wait } from '../shared/steps'
import { holderNow } from '../store/store'
import { renew } from './useSession'

/**
 * Sends the holder's record as part of a step. Every outcome renews the session, but on a slow connection
 * nobody waits for it. Who was stopped may be free now, and must not be signed out for want of knowing.
 */
export async function sendRecord(
  { ask, wait }: { ask: Ask; wait: Wait },
  record: Record<string, string>,
  otherwise?: Parameters<Ask>[1],
) {
  await ask(UpdateKYCSaveRequest(record), otherwise)
  if (isWalletStopped(holderNow().walletStatus)) await wait(renew())
}
