import type en from '../en/MerchantFlow'
import type { Translation } from '../translation'

export default {
  MerchantName: 'اسم التاجر',
  Amount: 'المبلغ',
  Participant: 'اختر الجهة التي يتبع لها التاجر',
  AddNite: 'ملاحظة',
  WriteHere: 'اكتب ملاحظة',
  InstantOnTheSpot: 'دفع فوري للتجار',
  MerchantPayment: 'الدفع للتجار',
  Balance: 'الرصيد',
  Currency: 'د.أ',
  Confirm: 'تأكيد',
  Error: 'بيانات غير صحيحة',
  Merchant: 'التاجر',
  PleaseCheckFields: 'يرجى التحقق من البيانات المدخلة',
  PleaseCheckYourBalance: 'مبلغ الدفع أكبر من رصيدك',
  Done: 'إعادة المحاولة',
  TransactionType: 'نوع العملية',
  MerchantN: 'اسم التاجر',
  Note: 'ملاحظة',
  enterMerchant: 'يرجى إدخال اسم التاجر',
  serviceProdiver: 'يرجى إدخال مزود الخدمة',
  QrCode: 'الدفع عبر QR',
} satisfies Translation<typeof en>
