import { shows } from './core/changes'
import { privateService } from './core/defineService'
import { nonEmptyText, record, rows, optionalText, othersText, type ReadBy } from './core/read'

export const transaction = record({
  /** The kind of transaction, such as "Cash In". */
  Description: optionalText,
  /** Month first, "MM/DD/YYYY", followed by a time. */
  EntryDate: optionalText,
  /** With a sign. */
  TransactionAmount: nonEmptyText,
  TransactionReference: optionalText,
  /** The place or the payee. */
  POS: othersText,
  /** The other party of the transaction. */
  DestinationMSISDN: othersText,
  TransNote: othersText,
})
export type TransactionRecord = ReadBy<typeof transaction>

export const getTransactions = shows(
  ['transactions'],
  privateService('VQ_TransHistoryPOST', 'TLP', [], rows(transaction), { success: 'list' }),
)

/** The same list from the wallet platform itself. */
export const TransactionHistory = shows(
  ['transactions'],
  privateService('RudazaTransactionHistory', 'TLP', [], rows(transaction), { success: 'list' }),
)
