import { nonEmptyText } from './core/read'
import { CrudService } from './core/rest'

type PaidBill = {
  receiptType: 'BillersPostPaid' | 'BillersPrePaid'
  categoryName: string
  billerName: string
  service_type: string
  billingNo: string
  dueAmnt: string
  amount: string
  feesAmnt: string
  totalAmount: string
}

/** Has a receipt made, in English. Answers where it lies on the server. */
export const BillerPDF = ({ receiptType, ...bill }: PaidBill) =>
  CrudService.Create(
    'PaymentReceipt/Create',
    { receiptType, languageId: '1', ...bill },
    nonEmptyText,
  )

type SentAbroad = {
  recipientName: string
  recipientGets: string
  country: string
  deliveryOption: string
  referenceId: string
  mtcn: string
  totalEarnedPoint: string
  amount: string
  feesAmnt: string
  totalAmount: string
}

/** The same for money sent abroad. */
export const irPDF = (sent: SentAbroad) =>
  CrudService.Create(
    'PaymentReceipt/Create',
    { receiptType: 'IR', languageId: '1', ...sent },
    nonEmptyText,
  )
