import type en from '../en/AppleWallet'
import type { Translation } from '../translation'

export default {
  AddedAppleWallet: 'تمت الإضافة إلى محفظة Apple',
  AddAppleWallet: 'إضافة إلى محفظة Apple',
  YourCardIsReady: 'بطاقتك جاهزة',
  CardAlreadyAdded: 'البطاقة مضافة مسبقًا',
  Pleasetryagainlater: 'يرجى المحاولة مرة أخرى لاحقًا',
  OperationError: 'خطأ في العملية',
  CardAddedMessage:
    'خدمة Apple Pay وسيلة دفع لاتلامسية آمنة، تتيح لك الشراء بطريقة أكثر أمانًا وسهولة.',
  // The left-to-right mark keeps the asterisks in front of the card's digits.
  YourCardEnding: 'تمت إضافة بطاقتك المنتهية بالأرقام \u200e**** إلى محفظة Apple بنجاح.',
  AddYourCard1: 'أضف بطاقتك إلى محفظة Apple',
  AddYourCard2: 'للدفع بأمان عبر الإنترنت وفي المتاجر',
  DigitalCard: 'البطاقة الرقمية',
  Skip: 'تخطي',
  Add: 'إضافة',
  ApplePayIsTheSafer1: 'خدمة Apple Pay هي الطريقة الأكثر أمانًا للدفع',
  ApplePayIsTheSafer2: 'في المتاجر والتطبيقات وعبر الإنترنت',
  ApplePayIsTheSafer3: '',
  Card: 'بطاقة',
  CreditCard: 'بطاقة ائتمانية',
  DebitCard: 'بطاقة خصم مباشر',
} satisfies Translation<typeof en>
