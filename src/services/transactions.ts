import { shows } from './core/changes'
import { privateService } from './core/defineService'
import { filled, record, rows, word, type ReadBy } from './core/read'

export const transaction = record({
  /** The kind of transaction, such as "Cash In". */
  Description: word,
  /** Month first, "MM/DD/YYYY", followed by a time. */
  EntryDate: word,
  /** With a sign. */
  TransactionAmount: filled,
  TransactionReference: filled,
  /** Where the money went. */
  POS: word,
  /** Who paid or was paid. */
  DestinationMSISDN: word,
  TransNote: word,
})
export type TransactionRecord = ReadBy<typeof transaction>

export const getTransactions = shows(
  ['transactions'],
  privateService('VQ_TransHistoryPOST', 'TLP', [], rows(transaction)),
)

/** The same list from the wallet platform itself. */
export const TransactionHistory = shows(
  ['transactions'],
  privateService('RudazaTransactionHistory', 'TLP', [], rows(transaction)),
)
