import { defineArea, endpoint } from '../define'
import { drawReceipt } from '../pdf'
import { jordanTime } from '../times'

/** Receipts to keep, as files. */
export default defineArea({
  rest: {
    'POST PaymentReceipt/Create': endpoint(
      'receiptType=BillersPostPaid|BillersPrePaid languageId categoryName billerName service_type billingNo dueAmnt amount feesAmnt totalAmount',
      ({ wallet, params, keepFile }) => {
        const { day, month, year, hour, minute } = jordanTime(new Date().toISOString())
        const bytes = drawReceipt({
          title: 'Payment Receipt',
          subtitle: `Rudaza ${wallet.number} · ${day}/${month}/${year} ${hour}:${minute}`,
          rows: [
            ['Biller Name', params.billerName],
            ['Category Name', params.categoryName],
            ['Service name', params.service_type],
            ['Billing number', params.billingNo],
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
