import type en from '../en/TapToPay'
import type { Translation } from '../translation'

export default {
  TapToPay: 'الدفع بلمسة',
  'Tap&Pay': 'الدفع بلمسة',
  ScanCode: 'مسح الرمز',
  ManageTaptopay: 'إدارة الدفع بلمسة',
  ActivateTaptoPay: 'تفعيل الدفع بلمسة',
  TermsandConditions: 'شروط وأحكام الدفع بلمسة',
  with: '',
  Setasdefault: 'تعيين كبطاقة NFC الافتراضية',
  EnableSuccessfully: 'تم التفعيل بنجاح',
  OperationFaild: 'فشلت العملية',
  'Somethingwentwrong,Pleasetryagainlater': 'حدث خطأ ما، يرجى المحاولة مرة أخرى لاحقًا',
  DeleteSuccessfully: 'تم إيقاف الدفع بلمسة بنجاح',
  // The left-to-right mark keeps the asterisks in front of the card's digits.
  'Yourdebitcardendingon****': 'بطاقتك المنتهية بالأرقام \u200e****',
  hasbeensuccessfullysetforTaptoPay: ' تم إعدادها بنجاح للدفع بلمسة ',
  EnableTaptopay: 'تفعيل الدفع بلمسة',
  EnableTaptopaytostartusingyourphonetocompletepaymentsinstedofyourcard:
    'فعّل الدفع بلمسة واستمتع بالدفع عبر هاتفك بدلًا من البطاقة!',
  PleaseSelectothercardtobedefault: 'يرجى اختيار بطاقة أخرى لتكون الافتراضية',
  Error: 'خطأ في العملية',
  'Placethebackofthedeviceagainstthecard/NFCreader':
    'ضع الجهة الخلفية للهاتف على قارئ البطاقات/NFC',
  Secondsremaining: 'الثواني المتبقية',
  PaymentComplete: 'اكتمل الدفع',
  YourTaptoPayPaymentCompletedSuccessfully: 'تمت عملية الدفع بلمسة بنجاح',
  PaymentTimeOut: 'انتهت مهلة الدفع',
  'Yourpaymenttimeout,Pleasetryagainandcompletethepaymentwithin60seconds':
    'انتهت مهلة الدفع. يرجى المحاولة مرة أخرى خلال 60 ثانية',
  NFCDefaultCard: 'بطاقة NFC الافتراضية',
  NFCCard: 'بطاقة NFC',
  'Let’sgetyousetuptopaywithyourphone.': 'لنضبط إعدادات الدفع بلمسة على هاتفك',
  GoToSettings: 'الذهاب إلى الإعدادات',
  Setascreenlock: 'تعيين قفل للشاشة',
  DeviceNotSupportedNFC: 'الجهاز لا يدعم تقنية NFC',
  Done: 'تم',
  Pleaseactivatethecardfirst: 'يرجى تفعيل البطاقة أولًا',
  ByClickingontheEnablebuttonyouacceptour: 'بالضغط على تفعيل، فإنك توافق على',
  Enable: 'تفعيل',
  DisclamerNote: 'يرجى تجنب الدفع بالملصق وهو مثبت على هاتفك، فقد يعيق ذلك عملية الدفع.',
  NoCardReady: 'لا توجد بطاقة جاهزة للدفع بالهاتف',
  Select: 'اختيار',
  Cancel: 'إلغاء',
  ChangeDefaultandremove:
    'يرجى العلم بأن آخر بطاقة تم تفعيلها هي بطاقة الدفع الافتراضية عبر الهاتف',
  ErrorDef: 'يرجى المحاولة مرة أخرى',
  YourDeviceNotSupportedNFC: 'جهازك لا يدعم تقنية NFC',
} satisfies Translation<typeof en>
