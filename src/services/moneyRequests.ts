import { changes, shows } from './core/changes'
import { privateService, publicService } from './core/defineService'
import {
  nonEmptyText,
  or,
  record,
  rows,
  optionalText,
  othersText,
  type Read,
  type ReadBy,
} from './core/read'

export const occasion = record({ ID: nonEmptyText, Desc: nonEmptyText })

/** The occasions to choose from for a group request. */
export const getOccasions = publicService(
  'VQ_TR_GetOccasionsList',
  ['LanguageID'],
  rows(occasion),
  { success: 'data' },
)

const receiver = record({
  ReceiverRecordID: nonEmptyText,
  /** 009627XXXXXXXX */
  ReceiverWalletID: nonEmptyText,
  RecieverRequestAmount: optionalText,
  ReceiverPaidAmount: optionalText,
  ReceiverRecordStatus: optionalText,
  DUE_DATE: optionalText,
  EXPIRY_DATE: optionalText,
})
/** A person who is asked to pay. */
export type MoneyRequestReceiver = ReadBy<typeof receiver>

const moneyRequest = record({
  EntryDate: optionalText,
  ExpiryDate: optionalText,
  GroupRequestType: optionalText,
  InvoiceSplitRefID: optionalText,
  MonthsCount: optionalText,
  Occasion: optionalText,
  /** Everybody who is asked to pay. In a received request the holder's own record comes first. */
  ReceiversList: or(rows(receiver), []),
  /** "0" lets the payer choose the amount. Negative for a shared invoice. */
  RequestAmount: optionalText,
  RequestDesc: optionalText,
  RequestID: nonEmptyText,
  RequestImgURL: optionalText,
  RequestName: othersText,
  RequestNote: othersText,
  RequestStatus: optionalText,
  /** "Individual Request" or "Group Request" */
  RequestType: optionalText,
  SenderWalletID: optionalText,
  StartDate: optionalText,
})
/** A money request as the server lists it. */
export type MoneyRequestItem = ReadBy<typeof moneyRequest>

const list: Read<MoneyRequestItem[]> = (value) =>
  value == null ? [] : record({ List: rows(moneyRequest) })(value).List

/** `isHistory` "1" returns the closed requests, "0" the open ones. */
export const getSentRequests = shows(
  ['moneyRequests'],
  privateService('VQ_TR_GetMyRequests', 'TL', ['isHistory'], list, { success: 'data' }),
)
export const getReceivedRequests = shows(
  ['moneyRequests'],
  privateService('VQ_TR_GetMyReceivedList', 'TL', ['isHistory'], list, { success: 'data' }),
)

const create = changes(
  ['moneyRequests'],
  privateService(
    'VQ_TR_Create',
    'TLP',
    [
      'RequestType',
      'RequestName',
      'RequestDesc?',
      'RequestNote?',
      'RequestImgURL?',
      'ReceiversList',
      'RequestAmount',
      'GroupRequestType?',
      'ExpiryDate?',
      'StartDate?',
      'MonthsCount?',
      'VQOccasionID?',
      'InvoiceRefID?',
      'Frequently?',
    ],
    undefined,
    { success: 'one' },
  ),
)
type Created = Omit<Parameters<typeof create>[0], 'ReceiversList'> & {
  /** Wallet numbers, or records with the share of an invoice that each of them has to pay. */
  receivers: string[] | { ReceiverWalletID: string; RequestAmount: number }[]
}
/** Sends a money request to other wallets. Dates are "DD/MM/YYYY". */
export const createRequest = ({ receivers, ...request }: Created) =>
  create({ ...request, ReceiversList: JSON.stringify(receivers) })

export const closeRequest = changes(
  ['moneyRequests'],
  privateService('VQ_TR_Close', 'TLP', ['RequestID'], undefined, { success: 'one' }),
)

/** `Status` "2" declines a request or leaves its group, "3" blocks its sender. */
export const answerRequest = changes(
  ['moneyRequests', 'requesters'],
  privateService('VQ_TR_ChangeReceiverStatus', 'TLP', ['Status', 'RecieverRecordID'], undefined, {
    success: 'one',
  }),
)

const editReceivers = privateService(
  'VQ_TR_EditReceivers',
  'TLP',
  ['RequestID', 'ReceiversList'],
  undefined,
  { success: 'one' },
)

/** Adds wallets to a request, by their numbers. */
export const addMembers = changes(['moneyRequests'], (RequestID: string, numbers: string[]) =>
  editReceivers({
    RequestID,
    ReceiversList: JSON.stringify(
      numbers.map((number) => ({
        EditType: '1',
        ReceiverRecordID: '',
        ReceiverWalletID: number,
      })),
    ),
  }),
)

export const removeMember = changes(
  ['moneyRequests'],
  (RequestID: string, ReceiverRecordID: string, number: string) =>
    editReceivers({
      RequestID,
      ReceiversList: JSON.stringify([
        { EditType: '2', ReceiverRecordID, ReceiverWalletID: number },
      ]),
    }),
)

const blocked = record({
  ID: nonEmptyText,
  RECEIVER_WALLET_ID: nonEmptyText,
  Block_DATE: optionalText,
})
/** A requester whom the holder has blocked. */
export type BlockListEntry = ReadBy<typeof blocked>

export const getBlockList = shows(
  ['requesters'],
  privateService('VQ_TR_BlockListPOST', 'TL', ['Status?'], rows(blocked), {
    fixed: { Status: '3' },
    success: 'list',
  }),
)

export const unblockRequester = changes(
  ['requesters'],
  privateService(
    'VQ_TR_UnblockWalletRequester',
    'TLP',
    ['RecieverRecordID', 'RequesterWalletID'],
    undefined,
    { success: 'one' },
  ),
)
