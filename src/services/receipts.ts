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

/** Creates the receipt of a bill payment, in English. Returns its path on the server. */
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

/** Creates the receipt of an international remittance. */
export const irPDF = (sent: SentAbroad) =>
  CrudService.Create(
    'PaymentReceipt/Create',
    { receiptType: 'IR', languageId: '1', ...sent },
    nonEmptyText,
  )
