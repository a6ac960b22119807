import type en from '../en/CashInOutFlow'
import type { Translation } from '../translation'

export default {
  AmountRequired: 'القيمة المدخلة غير صحيحة',
  CashOutHeader: 'Cash Out through ',
  Balance: 'Balance: ',
  From: 'From',
  Amount: 'Amount',
  ConfirmButton: 'Confirm',
} satisfies Translation<typeof en>
