import type en from '../en/PaymentFlow'
import type { Translation } from '../translation'

export default {
  PaymentSummary: 'ملخص الدفع',
  PaymentDetails: 'تفاصيل الدفع',
  TotalAmount: 'المبلغ الإجمالي',
  ReturnAmount: 'المبلغ المُعاد',
  Fees: 'الرسوم',
  Pay: 'ادفع',
  JOD: 'د.أ',
  Amount: 'المبلغ',
  AddFavorite: 'إضافة إلى المفضلة',
  Success: 'تم بنجاح',
  TransactionDone: 'تمت عمليتك بنجاح',
  'ThePaymentWasSuccessful!': 'The Payment Was Successful!',
  CorporateFlow: {
    Provider: 'Provider',
    Service: 'Service',
    Note: 'Note',
    CorporatePaymentSuccess: 'Corporate Payment Success',
  },
  RechargeFlow: {
    RecipientNumber: 'رقم المستلم',
    VoucherDenomination: 'فئة الشحن ',
    Recipient: 'المستلم',
    VoucherTypeAndAmount: 'فئة الشحن وقيمتها',
  },
} satisfies Translation<typeof en>
