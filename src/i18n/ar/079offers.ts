import type en from '../en/079offers'
import type { Translation } from '../translation'

export default {
  '079offers': 'عروض الإنترنت',
  TelecomSerivce: 'خدمات الخط',
  checkNumber: 'الرقم المدخل غير مؤهل لهذه الخدمة.',
  nullphone: 'يرجى إدخال رقم الهاتف',
  RecipientNumber: 'رقم المستلم',
  'MyNumber,eligibleinternetbolts': 'عرض الحزم المتاحة لي',
  'internetoffers!': 'تحقق من أهليتك للحصول على عروض الإنترنت من قيلو أو إهدائها!',
  Check: 'تحقق',
  selectbundle: 'اختر الحزمة:',
  Price: 'السعر',
  Next: 'التالي',
  JOD: 'د.أ',
  VozaServices: 'خدمات الخط',
  InternetBundle: 'حزمة الإنترنت',
  Recharge: 'شحن',
  Note: 'ملاحظة',
} satisfies Translation<typeof en>
