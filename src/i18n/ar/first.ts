import General from './General'
import type en from '../en/first'
import type { Translation } from '../translation'

/** What the first page says. All other screens wait for the rest. */
export default {
  lang: 'arabic',
  currency: ' د.أ ',
  Home: 'الرئيسية',
  General,
  NewRegistration: {
    TopupInLessThanOneMinute: 'اشحن في أقل من دقيقة!',
    YourFavoriteWayToPay: 'طريقتك المفضلة للدفع!',
    ExperienceTheConvenienceAndJoyOfOnlineShopping: 'استمتع بسهولة التسوق عبر الإنترنت!',
    GetStarted: 'إبدأ',
  },
} satisfies Translation<typeof en>
