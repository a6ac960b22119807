import { settings } from '../../settings'
import type en from '../en/Errors'
import type { Translation } from '../translation'

export default {
  InvalidVozaTokenValue: 'انتهت جلستك، يرجى تسجيل الدخول مرة أخرى.',
  RejectedBasicWallet: `لم يكتمل تسجيلك في ميفورا بنجاح، يرجى مراجعة أقرب معرض قيلو لتسجيل محفظتك بشكل صحيح. لمزيد من المعلومات يرجى الاتصال على ${settings.CustomerCareShortNumber} لعملاء قيلو أو ${settings.CustomerCareNumber} من الشبكات الأخرى`,
  ServiceAvailableOnlyForPrepaid: 'هذه الخدمة متاحة لخطوط الدفع المسبق فقط',
  OperationFailed: 'عملية مرفوضة',
} satisfies Translation<typeof en>
