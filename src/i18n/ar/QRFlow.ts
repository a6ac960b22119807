import type en from '../en/QRFlow'
import type { Translation } from '../translation'

export default {
  ScanQR: 'مسح رمز QR',
  PlaceTheQRcode: 'ضع رمز QR داخل إطار الماسح أدناه',
  QRError: 'رمز QR غير صحيح',
  SomethingWentWrong: 'رمز QR غير صحيح، يرجى تجربة رمز آخر',
  NoAvailableQRcode: 'لا يوجد رمز QR في الصورة أو أن الرمز غير واضح، يرجى تجربة صورة أخرى',
  Retry: 'إعادة المحاولة',
  QRNotFound: 'لم يتم العثور على رمز QR',
  CheckingCamera: 'جارٍ التحقق من إذن الكاميرا...',
  ChoosePicture: 'اختيار صورة',
  NoCamera: 'تعذر فتح الكاميرا. يمكنك اختيار صورة للرمز.',
  Done: 'يرجى المحاولة مرة أخرى',
} satisfies Translation<typeof en> & { Done: string }
