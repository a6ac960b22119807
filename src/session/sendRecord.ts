import { t } from '../i18n'
import { UpdateKYCSaveRequest } from '../services/kycInquiry'
import { isWalletStopped } from '../services/walletStatus'
import type { Ask, Wait } from '../shared/steps'
import { holderNow } from '../store/store'
import { renew } from './useSession'

/**
 * Sends the holder's updated data as part of a step. Every outcome renews the session in the
 * background, which loads the wallet's status. If the wallet was stopped, the step waits for the new
 * status: `goBackButton` signs the holder out as long as the wallet counts as stopped.
 */
export async function sendRecord(
  { ask, wait }: { ask: Ask; wait: Wait },
  record: Record<string, string>,
  otherwise?: Parameters<Ask>[1],
) {
  await ask(UpdateKYCSaveRequest(record), { title: t('General.Errors.Error'), ...otherwise })
  if (isWalletStopped(holderNow().walletStatus)) await wait(renew())
}
