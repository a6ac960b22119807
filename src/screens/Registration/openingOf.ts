import { unknown, type Answer } from '../../services/core/answer'
import { isValidNumber } from '../../services/preLoginServices'
import type { Wait } from '../../shared/steps'

/**
 * The outcome of a request that opens a wallet. The server refuses a repetition, since an earlier request may
 * have opened the wallet and lost its response. So a refusal counts only once the number is known to have none.
 */
export async function openingOf(
  wait: Wait,
  request: () => Promise<Answer>,
  MSISDN: string,
): Promise<Answer> {
  const opened = await wait(request())
  if (opened.outcome === 'done') return opened
  const wallet = await wait(isValidNumber({ MSISDN }))
  if (wallet.outcome === 'done') return wallet
  // A refusal without a code means that the server didn't check the number.
  return wallet.outcome === 'refused' && !Number.isNaN(wallet.code) ? opened : unknown
}
