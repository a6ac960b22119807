import type en from '../en/Notification'
import type { Translation } from '../translation'

export default {
  Notification: 'الإشعارات',
  Filter: 'تصفية',
  Day: 'اليوم',
  Month: 'هذا الشهر',
  Week: 'هذا الأسبوع',
  Custom: 'فترة مخصصة',
  Descending: 'تنازلي',
  Ascending: 'تصاعدي',
  All: 'الكل',
  Unread: 'غير مقروءة',
  Transactions: 'الحركات',
  Offers: 'العروض',
  Foryou: 'لك',
  Filterbydate: 'تصفية حسب التاريخ: ',
  Sortby: 'ترتيب حسب: ',
  DeleteNotifications: 'حذف الإشعارات',
  Cancel: 'إلغاء',
  Apply: 'تطبيق',
  Markallasread: 'تحديد الكل كمقروء',
  MarkAsread: 'تحديد كمقروء',
  DeleteNotification: 'حذف الإشعار',
  Notificationsareempty: 'لا توجد إشعارات',
  'Youwillreceivenotificationwhenyouraccountisactive!': 'ستصلك الإشعارات عند تفعيل حسابك!',
  Recent: 'الأحدث',
  Asread: 'كمقروء',
  Delete: 'حذف',
  DeleteSelected: 'حذف المحدد',
  UploadImage: 'إرفاق صورة',
  SelectStartDate: 'يرجى اختيار تاريخ البداية',
  SelectEndDate: 'يرجى اختيار تاريخ النهاية',
  Markasread: 'تحديد كمقروء',
  AdditionalUploadImage: 'تحميل صورة إضافية',
} satisfies Translation<typeof en> & {
  UploadImage: string
}
