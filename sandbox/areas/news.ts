import { both, type Both } from '../texts'

type News = [day: number, hour: string, kind: '2' | '3', title: Both, description: Both]

/** Messages from the operator, personal ones ("2") and offers ("3"). `day` is the number of days ago. */
export const news: News[] = [
  [
    0,
    '00:05',
    '3',
    both('Coffee on us', 'قهوتك علينا'),
    both(
      'Pay with QR at Rainbow Coffee this week and get half of it back.',
      'ادفع برمز QR في قهوة قوس قزح هذا الأسبوع واسترد نصف المبلغ.',
    ),
  ],
  [
    1,
    '12:00',
    '2',
    both('Check your details', 'راجع بياناتك'),
    both(
      'Is your address still right? You can change it in your profile.',
      'هل ما زال عنوانك صحيحاً؟ يمكنك تعديله من ملفك الشخصي.',
    ),
  ],
  [
    3,
    '10:30',
    '3',
    both('5 GB for 2 dinars', '5 جيجابايت بدينارين'),
    both(
      'Your line has a weekend bundle waiting. Find it under Line Services.',
      'حزمة نهاية الأسبوع بانتظار خطك، تجدها في خدمات الخط.',
    ),
  ],
  [
    4,
    '16:00',
    '2',
    both('New phone signed in', 'دخول من هاتف جديد'),
    both(
      'Your wallet was opened on a new phone. Was it not you? Call us at once.',
      'تم فتح محفظتك من هاتف جديد. إن لم تكن أنت، اتصل بنا فوراً.',
    ),
  ],
  [
    6,
    '11:15',
    '3',
    both('Weekend at the Dead Sea', 'نهاية أسبوع في البحر الميت'),
    both(
      '20% off a day at the Salt Shore resort when you pay with your card.',
      'خصم 20% على يوم في منتجع شاطئ الملح عند الدفع ببطاقتك.',
    ),
  ],
  [
    7,
    '09:00',
    '2',
    both('Your week in short', 'أسبوعك باختصار'),
    both(
      'See where your money went: your spending stands under Transactions.',
      'تعرّف أين ذهبت أموالك: تجد مصاريفك ضمن الحركات.',
    ),
  ],
  [
    9,
    '13:40',
    '3',
    both('Send abroad without a fee', 'حوّل إلى الخارج بلا رسوم'),
    both(
      'Your next transfer to Egypt or Türkiye is free of charge until the end of the month.',
      'حوالتك القادمة إلى مصر أو تركيا مجانية حتى نهاية الشهر.',
    ),
  ],
  [
    11,
    '18:20',
    '2',
    both('Keep your PIN to yourself', 'احتفظ برقمك السري لنفسك'),
    both(
      'We never ask for your PIN or a code, not by phone and not by message.',
      'نحن لا نطلب رقمك السري أو أي رمز، لا بالهاتف ولا بالرسائل.',
    ),
  ],
  [
    13,
    '15:00',
    '3',
    both('Books for the new term', 'كتب الفصل الجديد'),
    both(
      '15% off at Waraq Bookshop for everybody who pays with the wallet.',
      'خصم 15% في مكتبة ورق لكل من يدفع بالمحفظة.',
    ),
  ],
  [
    16,
    '10:10',
    '2',
    both('A bill is due', 'فاتورة مستحقة'),
    both(
      'Your electricity bill is ready. Pay it from your favourites with two taps.',
      'فاتورة الكهرباء جاهزة، ادفعها من المفضلة بلمستين.',
    ),
  ],
  [
    18,
    '17:30',
    '3',
    both('Double points', 'نقاط مضاعفة'),
    both(
      'Fill up at Jabal Fuel Station with your card and earn twice the points.',
      'عبّئ وقودك من محطة الجبل ببطاقتك واكسب ضعف النقاط.',
    ),
  ],
  [
    20,
    '12:45',
    '2',
    both('CliQ is ready', 'خدمة كليك جاهزة'),
    both(
      'Friends can now send you money by your mobile number or alias.',
      'يستطيع أصدقاؤك الآن التحويل إليك برقم هاتفك أو اسمك المستعار.',
    ),
  ],
  [
    22,
    '14:00',
    '3',
    both('Cinema for two', 'سينما لشخصين'),
    both(
      'Buy one ticket at Nujoom Cinema and bring a friend for free on Tuesdays.',
      'اشترِ تذكرة في سينما نجوم واصطحب صديقاً مجاناً كل ثلاثاء.',
    ),
  ],
  [
    24,
    '09:25',
    '2',
    both('Your statement is ready', 'كشف حسابك جاهز'),
    both(
      "Last month's statement can be downloaded under Transactions.",
      'يمكنك تنزيل كشف الشهر الماضي من الحركات.',
    ),
  ],
  [
    27,
    '19:00',
    '3',
    both('Fresh from the market', 'طازج من السوق'),
    both(
      'Free delivery from Al-Bustan Market when you pay with the wallet.',
      'توصيل مجاني من سوق البستان عند الدفع بالمحفظة.',
    ),
  ],
  [
    29,
    '11:00',
    '2',
    both('Happy birthday soon?', 'هل اقترب عيد ميلادك؟'),
    both(
      'Send a gift voucher from the app: it arrives within a minute.',
      'أرسل قسيمة هدية من التطبيق تصل خلال دقيقة.',
    ),
  ],
]
