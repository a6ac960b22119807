import type en from '../en/cliqBeforeandafter'
import type { Translation } from '../translation'

export default {
  Attention: 'تنبيه',
  ActiveAccountcliq: 'فعّل حسابك على كليك قبل',
  continuesta: 'لتواصل استخدام خدماتنا دون انقطاع!',
  Sep15: '15 أيلول',
  NotAllowed: 'غير مسموح',
  Activatecliqaccountbefore: 'فعّل حسابك على كليك لتواصل استخدام خدماتنا بكل سهولة',
  ActivateCliq: 'تفعيل كليك',
  Cliq: 'الاسم المستعار',
} satisfies Translation<typeof en>
