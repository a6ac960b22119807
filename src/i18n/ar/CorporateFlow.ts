import type en from '../en/CorporateFlow'
import type { Translation } from '../translation'

export default {
  Corporate: 'التبرعات',
  EnterProviders: 'الجهات الخيرية',
  Providers: 'الجهة الخيرية',
  Service: 'الخدمة',
  PayFor: 'ادفع لصالح ',
  Amount: 'المبلغ',
  PleaseEnterCorrectAmount: 'يرجى إدخال مبلغ صحيح',
  ReferenceNumber: 'الرقم المرجعي',
  AddNote: 'ملاحظة',
  Note: 'اكتب ملاحظة',
  Confirm: 'تأكيد',
  Balance: 'الرصيد',
  TransactionSuccessful: 'تمت العملية \nبنجاح',
  ShareExperience: 'شارك تجربتك مع أصدقائك.',
  Done: 'تم',
  InviteFriends: 'دعوة صديق',
  ShareExperienceTo: 'ادعُ أصدقاءك إلى التبرع',
  Description: 'شارك تجربتك وادعُ أصدقاءك إلى التبرع للأعمال الخيرية',
  CanSupport: 'شارك في عمل الخير بالتبرع لصالح ',
  DonatingLink: ' عبر هذا الرابط: ',
} satisfies Translation<typeof en>
