import General from './General'
import type en from '../en/first'
import type { Translation } from '../translation'

/**
 * The texts of the first page, which are in the start bundle. The texts of all other screens load
 * later.
 */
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
