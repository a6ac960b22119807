import { anything, optionalText } from './core/read'
import { CrudService } from './core/rest'

type Statement = {
  /** "DD/MM/YYYY" */
  fromDate: string
  toDate: string
  /** "1" English, "2" Arabic */
  languageID: '1' | '2'
}

/**
 * Creates a statement of account. Returns its path on the server, or an empty text for an empty
 * statement.
 */
export const SOAFile = (statement: Statement) =>
  CrudService.Create('SOA/Create_SOA', statement, optionalText)

/** Creates the receipt of a transfer as a PDF file. */
export const MoneyTransferPdf = (
  transfer: Record<'transactionId' | 'receiver' | 'issueDate' | 'totlaAmount', string>,
) => CrudService.Create('PaymentReceipt/transfer-receipt/pdf', transfer, anything)
