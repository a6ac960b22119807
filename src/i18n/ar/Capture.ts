import type en from '../en/Capture'
import type { Translation } from '../translation'

export default {
  OpeningCamera: 'جارٍ تجهيز الكاميرا…',
  NoCamera: 'لم نجد كاميرا',
  NoCameraText:
    'أغلق التطبيقات الأخرى التي تستخدم الكاميرا وحاول مجددًا، أو أكمل من هاتف فيه كاميرا.',
  HoldCard: 'ضع البطاقة داخل الإطار، وسنقرؤها تلقائيًا دون أن تضغط على أي زر.',
  TimeIsOver: 'لم نتمكن من قراءة البطاقة بعد. جرّب إضاءة أفضل، وأمسكها مستوية وقريبة.',
  ReadingCard: 'لحظة من فضلك، نتحقق من بطاقتك…',
  DocumentPicture: 'صورة الوثيقة',
  HoldDocument: 'ضع الوثيقة داخل الإطار ثم التقط الصورة.',
  PhotoFailed: 'لم تنجح الصورة. يرجى التقاطها مرة أخرى.',
  LookAtCamera: 'انظر إلى الكاميرا',
  RecordingFailed: 'لم ينجح تسجيل الفيديو. يرجى تسجيله مرة أخرى.',
  VideoHint: 'فيديو قصير بلا صوت. فقط انظر إلى الكاميرا.',
  Recording: 'جارٍ التسجيل',
  Sending: 'جارٍ إرسال صورك…',
  SendingText: 'يستغرق ذلك بضع ثوانٍ. يرجى إبقاء هذه الصفحة مفتوحة.',
  NotSent: 'لم تصلنا صورك',
  NotSentText: 'لم يضِع شيء، فالصور ما زالت محفوظة. تحقق من اتصالك وأرسلها مرة أخرى.',
  SendAgain: 'إعادة الإرسال',
  PhotoMissing: 'إحدى الصور ناقصة أو لا يمكن قراءتها. يرجى التقاطها مرة أخرى.',
} satisfies Translation<typeof en>
