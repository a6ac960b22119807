import type en from '../en/RuzOvEriv'
import type { Translation } from '../translation'

export default {
  ScreenTitle: 'إرسال رابط الدفع',
  MainHeader: 'أرسل رابط الدفع لطلب أموالك من الأهل والأصدقاء، ليتمكنوا من الدفع لك ببطاقاتهم',
  Confirm: 'إرسال',
  SuccessTitle: 'تم الإرسال بنجاح!',
  SuccessMessage: 'تم إرسال رابط الدفع بنجاح',
  Reference: 'الرقم المرجعي',
  CopyLink: 'CopyLink',
  Errors: {
    ValidAmount: 'please enter valid amount',
    ValidMobileNumber: 'please enter valid mobile number',
    SendToSelf: 'you cant send to your self',
    PleaseEnterCorrectAmount: 'Please enter correct amount',
  },
  Receiver: 'المستلم',
  ReceiverNumber: 'رقم المستلم',
  RequestedAmount: 'المبلغ المطلوب',
  RequestDate: 'تاريخ الطلب',
  RequestStatus: 'حالة الطلب',
  Paid: 'مدفوع',
  Declined: 'مرفوض',
  Expired: 'منتهي الصلاحية',
  Pending: 'معلّق',
  TransactionDetails: 'تفاصيل الحركة',
  NoRuzOvEriv: 'لم ترسل أي روابط دفع بعد',
  SentSuccessfully: 'Sent Successfully',
  RuzOvErivSentSuccessfully: 'Pay Me Link Sent Successfully',
  Copy: 'نسخ',
} satisfies Translation<typeof en>
