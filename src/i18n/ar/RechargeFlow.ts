import type en from '../en/RechargeFlow'
import type { Translation } from '../translation'

export default {
  CAndRYourFamily: 'استعلم عن اشتراكات عائلتك وأصدقائك واشحن لهم فورًا! ',
  RYourFamily: 'اشحن خطوط عائلتك وأصدقائك! ',
  RechargeAnyMN: 'اشحن أي رقم هاتف',
  CheckMyPhoneNumberSubscription: 'الاستعلام عن اشتراك رقمي',
  RechargeMyPhoneNumber: 'شحن رقمي',
  Recharge: 'شحن',
  NoDataFound: 'لا توجد بيانات',
  SelectOption: 'اختر من القائمة',
  SubscriptionType: 'الاشتراكات',
  MobileNumber: 'رقم الهاتف',
  VoucherType: 'فئة الشحن',
  VoucherTypeFor: 'فئة الشحن لشبكة',
  VoucherAmount: 'قيمة الشحن',
  CheckVoucherType: 'الاستعلام عن نوع الاشتراك',
  RemoveConfirmation: 'هل أنت متأكد من إزالة هذا المستفيد من القائمة؟',
  RemoveList: 'إزالة من القائمة',
  Providers: {
    Voza: 'قيلو',
    Umniah: 'أمنية',
    Orange: 'أورنج',
  },
  Confirm: 'تأكيد',
  continue: 'متابعة',
  Add: 'إضافة',
  OnlyVozaNumber: 'يمكنك الاستعلام عن اشتراكات قيلو فقط',
  ConfirmPayment: 'تأكيد',
  CalculationError: 'حدث خطأ أثناء حساب المبلغ',
} satisfies Translation<typeof en>
