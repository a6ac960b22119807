import { done, refused, type Answer } from './core/answer'
import { changes } from './core/changes'
import { privateService } from './core/defineService'
import { EncryptDataPin } from './core/encryption'
import { record, rows, optionalText } from './core/read'
import { lookupItem } from './lookups'

/** The reasons to choose from when closing a wallet. */
export const VQ_CC_GetAppTerminationReasons = privateService(
  'VQ_CC_GetAppTerminationReasons',
  'T',
  ['LanguageID'],
  rows(lookupItem),
  { success: 'data' },
)

const names = ['WalletID', 'Reason', 'Req_To_Delete', 'PIN'] as const
const ask = privateService(
  'VQ_APPTerminateWalletReq',
  'TL',
  names,
  record({ Data: optionalText }),
  { isFlat: true, mayBeEmpty: true },
)
const request = changes(
  ['walletRecord'],
  privateService('VQ_APPTerminateWalletReq', 'TL', names, undefined, { success: 'one' }),
)

type Holder = { WalletID: string; pin: string }

/**
 * The server's text for a pending request, which may come in either language whatever the client's
 * is.
 */
// eslint-disable-next-line no-restricted-syntax -- the server's own words, not a text of ours
const pending = ['Your request is under processing', 'الطلب قيد التنفيذ']

/** Whether the wallet has a pending request to close it. */
export async function isTerminationPending({ WalletID, pin }: Holder): Promise<Answer<boolean>> {
  const PIN = EncryptDataPin(pin)
  const answer = await ask({ WalletID, Reason: '0', Req_To_Delete: 'false', PIN })
  if (answer.outcome !== 'done') return answer
  const state = answer.data.Data
  // A reply with a state is valid whatever its code is. A refused call has no state.
  return state || answer.code === 1 ? done(pending.includes(state)) : refused(answer.message)
}

/** Requests that the operator closes the wallet. `Reason` is the code of one of the reasons. */
export const requestTermination = ({ WalletID, pin, Reason }: Holder & { Reason: string }) =>
  request({ WalletID, Reason, Req_To_Delete: 'true', PIN: EncryptDataPin(pin) })
