import type en from '../en/ReturnPayment'
import type { Translation } from '../translation'

export default {
  UnknownPaymentFromKnownSender: 'دفعة غير معروفة من مرسل معروف',
  UnknownSender: 'مرسل غير معروف',
  ReturnPaymentReason: 'سبب إرجاع الدفعة',
  Next: 'التالي',
  ReturnReason: 'سبب الإرجاع',
  Destination: 'الوجهة',
  SenderName: 'المرسل',
  IBAN: 'رقم IBAN',
} satisfies Translation<typeof en>
