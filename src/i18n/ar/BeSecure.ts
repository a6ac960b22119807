import type en from '../en/BeSecure'
import type { Translation } from '../translation'

export default {
  BeSecure: 'حافظ على أمانك',
  StaySecure: 'حافظ على أمانك واستمتع بالتطبيق!',
  StaySecureDetils: 'يمكنك عرض رقم بطاقتك الكامل ورمز CVV وتاريخ الانتهاء من خلال التطبيق.',
  StaySecureImportant: 'نصائح مهمة للحفاظ على أمان بطاقتك:',
  StaySecure_DontShare: 'لا تشارك بيانات بطاقتك مع أي شخص.',
  StaySecure_NeverSave: 'لا تحفظ بيانات بطاقتك على هاتفك أبدًا.',
  StaySecure_AvoidTaking: 'تجنب التقاط صور للشاشة تظهر فيها بيانات بطاقتك.',
  StaySecure_MakeSure: 'تأكد من أن لا أحد يرى شاشتك أثناء عرض بيانات بطاقتك.',
} satisfies Translation<typeof en>
