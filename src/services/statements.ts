import { anything, optionalText } from './core/read'
import { CrudService } from './core/rest'

type Statement = {
  /** "DD/MM/YYYY" */
  fromDate: string
  toDate: string
  /** "1" English, "2" Arabic */
  languageID: '1' | '2'
}

/** Has a statement of account made. Answers where it lies on the server, or nothing if it is empty. */
export const SOAFile = (statement: Statement) =>
  CrudService.Create('SOA/Create_SOA', statement, optionalText)

/** Has a receipt of a transfer made, as a file. */
export const MoneyTransferPdf = (
  transfer: Record<'transactionId' | 'receiver' | 'issueDate' | 'totlaAmount', string>,
) => CrudService.Create('PaymentReceipt/transfer-receipt/pdf', transfer, anything)
