import { codeOf } from '../utils/codeOf'
import { refused, type Answer } from './core/answer'
import { privateService } from './core/defineService'
import { record, rows, optionalText } from './core/read'
import { lookupItem, type LookupItem } from './lookups'

export type Receivers = {
  ReceiverWalletID?: string
  /** "M" for people and banks, "C" for companies */
  ReceiverWalletType: string
  /** A transaction type, such as "205=>TransferMoneyIndividual" */
  TransactionType: string
}
/** `isBank` "1" asks for the banks, "0" for the wallets. */
export type ParticipantsQuery = Receivers & { isBank: string }

const withTransId = <Query extends Receivers>({ TransactionType, ...query }: Query) => ({
  ...query,
  TransID: codeOf(TransactionType),
})

const participants = privateService(
  'VQ_GetParticipants',
  'TL',
  ['ReceiverWalletID?', 'ReceiverWalletType', 'TransID', 'isBank'],
  rows(lookupItem),
)
/** The participants of the payment network that can receive money. */
export const getParticipants = (query: ParticipantsQuery) => participants(withTransId(query))

const purposes = privateService(
  'VQ_GetOperationPurposes',
  'TL',
  ['ReceiverWalletID?', 'ReceiverWalletType', 'TransID'],
  rows(lookupItem),
  { success: 'data' },
)
/** The purposes of a transfer to choose from. */
export const getOperationPurposes = (query: Receivers) => purposes(withTransId(query))

/** Looks up a number or an alias at a participant of the payment network. */
const resolve = privateService(
  'VQ_CLIQAliasResolve',
  'TL',
  ['Sender', 'BParty', 'RcvParticipantID'],
  record({
    /** "1" a company, "0" a person. Nobody else can receive money. */
    ReciverType: optionalText,
  }),
  { success: 'one' },
)
const purposesOf = (apiName: string) =>
  privateService(
    apiName,
    'TL',
    ['TransID', 'ReceiverWalletID', 'ReceiverWalletType'],
    rows(lookupItem),
    { success: 'data' },
  )
const companyPurposes = purposesOf('VQ_GetCorpOperationPurposes')
const personPurposes = purposesOf('VQ_GetIndvOperationPurposes')

/** The purposes of a transfer to one receiver. Refused when the receiver does not exist. */
export async function getReceiverPurposes(
  sender: string,
  receiver: string,
  participant: string,
): Promise<Answer<LookupItem[]>> {
  const found = await resolve({ Sender: sender, BParty: receiver, RcvParticipantID: participant })
  if (found.outcome !== 'done') return found
  const { ReciverType: TransID } = found.data
  if (!['0', '1'].includes(TransID)) return refused()
  const purposes =
    TransID === '1'
      ? await companyPurposes({ TransID, ReceiverWalletID: receiver, ReceiverWalletType: 'C' })
      : await personPurposes({ TransID, ReceiverWalletID: receiver, ReceiverWalletType: 'M' })
  return purposes.outcome === 'done' && !purposes.data.length ? refused() : purposes
}
