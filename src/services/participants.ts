import { codeOf } from '../utils/codeOf'
import { privateService } from './core/defineService'
import { rows } from './core/read'
import { lookupItem } from './lookups'

export type Receivers = {
  ReceiverWalletID?: string
  /** "M" for people and banks, "C" for companies */
  ReceiverWalletType: string
  /** A transaction type, such as "205=>TransferMoneyIndividual" */
  TransactionType: string
}
/** `isBank` "1" asks for the banks, "0" for the wallets. */
export type ParticipantsQuery = Receivers & { isBank: string }

const coded = <Query extends Receivers>({ TransactionType, ...query }: Query) => ({
  ...query,
  TransID: codeOf(TransactionType),
})

const participants = privateService(
  'VQ_GetParticipants',
  'TL',
  ['ReceiverWalletID?', 'ReceiverWalletType', 'TransID', 'isBank'],
  rows(lookupItem),
)
/** The houses of the payment network that money can be sent to. */
export const getParticipants = (query: ParticipantsQuery) => participants(coded(query))

const purposes = privateService(
  'VQ_GetOperationPurposes',
  'TL',
  ['ReceiverWalletID?', 'ReceiverWalletType', 'TransID'],
  rows(lookupItem),
)
/** What a transfer may be for. */
export const getOperationPurposes = (query: Receivers) => purposes(coded(query))
