import { breach, defineArea, endpoint } from '../define'
import { drawReceipt } from '../pdf'
import { jordanTime } from '../times'

/** The rows of a receipt besides the amounts: the parameter and its label. */
const bill = {
  billerName: 'Biller Name',
  categoryName: 'Category Name',
  service_type: 'Service name',
  billingNo: 'Billing number',
  dueAmnt: 'Due amount',
}
const abroad = {
  recipientName: 'Recipient Name',
  recipientGets: 'Recipient Gets',
  country: 'Country',
  deliveryOption: 'Delivery option',
  referenceId: 'Reference Id',
  mtcn: 'MTCN',
  totalEarnedPoint: 'WU Points',
}

/** Creates receipts as PDF files. */
export default defineArea({
  rest: {
    'POST PaymentReceipt/Create': endpoint(
      'receiptType=BillersPostPaid|BillersPrePaid|IR languageId amount feesAmnt totalAmount ...',
      ({ wallet, params, keepFile }) => {
        const members: Record<string, string> = params.receiptType === 'IR' ? abroad : bill
        const missing = Object.keys(members).find((name) => params[name] === undefined)
        if (missing) return breach(`A receipt of this kind needs "${missing}"`)
        const { day, month, year, hour, minute } = jordanTime(new Date().toISOString())
        const bytes = drawReceipt({
          title: 'Payment Receipt',
          subtitle: `Rudaza ${wallet.number} · ${day}/${month}/${year} ${hour}:${minute}`,
          rows: [
            ...Object.entries(members).map(([name, title]): [string, string] => [
              title,
              params[name],
            ]),
            ['Amount', `${params.amount} JOD`],
            ['Fees', `${params.feesAmnt} JOD`],
          ],
          total: ['Total Amount', `${params.totalAmount} JOD`],
        })
        return keepFile('receipts', { name: 'receipt.pdf', type: 'application/pdf', bytes })
      },
    ),
  },
})
