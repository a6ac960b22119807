import type en from '../en/Promotion'
import type { Translation } from '../translation'

export default {
  Home: 'العروض',
  offers: 'العروض',
  ProOffers: 'عروض PRO',
  NoPromotions: 'العروض قادمة قريبًا',
  PhoneNumber: 'رقم الهاتف:',
  OpenTimes: 'ساعات العمل:',
  Address: 'العنوان:',
  Pro: 'PRO',
  BecomeAPro: 'كن من عملاء PRO',
  BecomeAProDesc: 'هذا العرض متاح لعملاء PRO فقط',
  Hint: 'ادفع مثل عملاء PRO واكتشف عالمًا جديدًا من المزايا!',
  PopUpMsg: 'ادفع أكثر وكن من عملاء PRO!',
  PopUpHint: 'لتكتشف عالمًا جديدًا من المزايا!',
  Cashback: 'الاسترداد النقدي',
  CashbackD: 'استرداد نقدي',
  Branches: 'الفروع والمواقع',
  Directions: 'الاتجاهات',
  Terms: 'الشروط والأحكام',
} satisfies Translation<typeof en>
