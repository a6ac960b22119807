import type en from '../en/cliqBeforeandafter'
import type { Translation } from '../translation'

export default {
  Attention: 'تنبيه',
  ActiveAccountcliq: 'فعّل حسابك على كليك قبل',
  continuesta: 'لتواصل الاستمتاع برحلتك معنا!',
  Sep15: '15 أيلول',
  NotAllowed: 'غير مسموح',
  Activatecliqaccountbefore: 'فعّل حسابك على كليك لتواصل الاستمتاع برحلتك معنا بكل سهولة',
  ActivateCliq: 'تفعيل كليك',
  Cliq: 'الاسم المستعار',
} satisfies Translation<typeof en>
