import type en from '../en/NearBy'
import type { Translation } from '../translation'

export default {
  Home: 'بالقرب منك',
  FilterBy: 'تصفية حسب',
  cashIn: 'إيداع نقدي',
  cashOut: 'سحب نقدي',
  ResetAll: 'إعادة تعيين',
  Save: 'حفظ',
  City: 'المدينة',
  services: 'الخدمات',
  Type: 'النوع',
  LocationNotFound: 'يرجى المحاولة مرة أخرى!',
  LocationNotFoundDesc: 'لم يتم العثور على الموقع',
  Nearby: 'بالقرب منك',
  Search: 'بحث',
  ATM: 'صراف آلي',
  Agent: 'وكيل',
  Shop: 'معرض',
  Service: 'الخدمة',
  QR: 'رمز QR',
  AllowPermission: 'السماح بالوصول إلى الموقع',
  AllowPermissionDesc: 'اسمح لميفورا باستخدام موقعك لعرض أقرب الوكلاء وأجهزة الصراف الآلي إليك',
} satisfies Translation<typeof en>
