import { defineArea, endpoint } from '../define'
import { both, type Both } from '../texts'

declare module '../state' {
  interface State {
    /** Texts by screen name. Those with `hasChanged` have to be accepted by the holder. */
    terms: Record<string, { type: string; title: Both; description?: Both; hasChanged: boolean }>
  }
}

/** Creates a text with a heading and a numbered list. */
function terms(
  type: string,
  title: Both,
  points: [english: string, arabic: string][],
  hasChanged = false,
) {
  const html = (index: 0 | 1, dir: string, heading: string) =>
    `<div dir="${dir}"><h2>${heading}</h2><ol>${points.map((point) => `<li>${point[index]}</li>`).join('')}</ol></div>`
  const description = both(html(0, 'ltr', title.english), html(1, 'rtl', title.arabic))
  return { type, title, description, hasChanged }
}

const TERMS = '1'
const POLICY = '2'
const SIGNATURE = '0011'

export default defineArea({
  seed: () => ({
    terms: {
      ApplicationTerms: terms(
        TERMS,
        both('Terms of use', 'شروط الاستخدام'),
        [
          [
            'Your wallet is yours alone. Do not let others use it or the phone it is signed in on.',
            'محفظتك لك وحدك. لا تسمح لغيرك باستخدامها أو باستخدام الهاتف المسجلة عليه.',
          ],
          [
            'Keep your password, your PIN and the codes we send you to yourself. We never ask for them.',
            'احتفظ بكلمة المرور والرقم السري والرموز التي نرسلها لنفسك. نحن لا نطلبها منك أبداً.',
          ],
          [
            'A payment that you confirm with your PIN or biometrics counts as made by you.',
            'كل دفعة تؤكدها برقمك السري أو ببصمتك تُعدّ صادرة عنك.',
          ],
          [
            'Fees and limits are shown before you confirm. The list stands under "Charges and limits".',
            'تظهر الرسوم والحدود قبل التأكيد، وتجد قائمتها ضمن "الرسوم والحدود".',
          ],
        ],
        true,
      ),
      Profile: terms(POLICY, both('Privacy policy', 'سياسة الخصوصية'), [
        [
          'We keep what the law asks of a payment company: who you are, and what you paid and received.',
          'نحتفظ بما يطلبه القانون من شركات الدفع: هويتك، وما دفعته وما استلمته.',
        ],
        [
          'Your contacts stay on your phone. We see a number only when you pay or ask it for money.',
          'تبقى جهات اتصالك على هاتفك، ولا نرى رقماً إلا حين تدفع له أو تطلب منه.',
        ],
        [
          'You may ask for a copy of your data, or for its correction, at any of our shops.',
          'يمكنك طلب نسخة من بياناتك أو تصحيحها في أي من معارضنا.',
        ],
      ]),
      RegistrationSetPassword: terms(TERMS, both('Opening a wallet', 'فتح المحفظة'), [
        [
          'You are at least 18 years old and open the wallet for yourself.',
          'عمرك 18 سنة على الأقل وتفتح المحفظة لنفسك.',
        ],
        [
          'The details you gave are true, and you will tell us when they change.',
          'البيانات التي قدمتها صحيحة، وستبلغنا عند تغيّرها.',
        ],
      ]),
      CSPDTermsAndConditions: terms(
        TERMS,
        both('Civil registry check', 'التحقق من الأحوال المدنية'),
        [
          [
            'You allow us to compare your ID with the record of the Civil Status and Passports Department.',
            'توافق على مطابقة هويتك مع سجل دائرة الأحوال المدنية والجوازات.',
          ],
          ['We use the record for this check only.', 'نستخدم السجل لهذا التحقق فقط.'],
        ],
      ),
      Cliq: terms(
        TERMS,
        both('CliQ instant transfers', 'حوالات كليك الفورية'),
        [
          [
            'Anyone who knows your alias or mobile number can send you money.',
            'كل من يعرف اسمك المستعار أو رقم هاتفك يستطيع أن يرسل إليك المال.',
          ],
          [
            'A transfer arrives within seconds and cannot be called back. Check the name first.',
            'تصل الحوالة خلال ثوانٍ ولا يمكن استرجاعها، فتحقق من الاسم أولاً.',
          ],
        ],
        true,
      ),
      UpdateKYCWorkInfo: terms(TERMS, both('Updating your details', 'تحديث بياناتك'), [
        [
          'The details and documents you send are true and your own.',
          'البيانات والوثائق التي ترسلها صحيحة وتخصك.',
        ],
      ]),
      International: terms(TERMS, both('Sending money abroad', 'إرسال الأموال إلى الخارج'), [
        [
          'The receiver needs an ID with the same name as on the transfer.',
          'يحتاج المستلم إلى وثيقة تحمل الاسم نفسه المذكور في الحوالة.',
        ],
        [
          'You can change the name or cancel until the money has been picked up.',
          'يمكنك تعديل الاسم أو إلغاء الحوالة ما لم تُستلم.',
        ],
      ]),
      fraud: terms(TERMS, both('Protect yourself from fraud', 'احمِ نفسك من الاحتيال'), [
        ['Send money only to people you know in person.', 'لا ترسل المال إلا إلى من تعرفه شخصياً.'],
        [
          'Nobody wins a prize, a job or a loan by paying for it first.',
          'لا جائزة ولا وظيفة ولا قرض تُدفع مقابلها رسوم مسبقة.',
        ],
      ]),
      CreditCardRequest: terms(TERMS, both('Credit card terms', 'شروط البطاقة الائتمانية'), [
        [
          'We may ask the credit bureau about your obligations.',
          'يجوز لنا الاستعلام عن التزاماتك لدى شركة المعلومات الائتمانية.',
        ],
        [
          'Each month you pay at least the share you choose; the rest bears profit.',
          'تسدد كل شهر النسبة التي تختارها على الأقل، وتُحتسب الأرباح على الباقي.',
        ],
      ]),
      // The client shows the title above the signature.
      esignture: {
        type: SIGNATURE,
        title: both(
          'I, the undersigned, confirm that all that I state in this application is true and complete. I authorise Voza to ask the credit bureau about my obligations before it decides on my application. I agree that signing electronically, with the PIN code of my wallet or with the biometrics of my phone, binds me like my signature on paper, and that I will sign a promissory note when the card is delivered.',
          'أقر أنا الموقع أدناه بأن جميع المعلومات الواردة في هذا الطلب صحيحة وكاملة، وأفوّض شركة قيلو بالاستعلام عن التزاماتي لدى شركة المعلومات الائتمانية قبل البت في طلبي. وأوافق على أن توقيعي الإلكتروني، بالرقم السري لمحفظتي أو ببصمة هاتفي، ملزم لي كتوقيعي الخطي، وأتعهد بتوقيع كمبيالة عند استلام البطاقة.',
        ),
        hasChanged: false,
      },
      TapToPayTermsAndConditions: terms(TERMS, both('Tap to pay', 'الدفع بالتمرير'), [
        [
          'Your phone pays like your card. Keep it locked with a code or biometrics.',
          'يدفع هاتفك كما تدفع بطاقتك، فأبقِه مقفلاً برمز أو ببصمة.',
        ],
        [
          'Tell us at once when the phone is lost, and we stop its cards.',
          'أبلغنا فور فقدان الهاتف لنوقف بطاقاته.',
        ],
      ]),
      Rarodo: terms(TERMS, both('Rarodo cashback', 'استرداد نقدي مع Rarodo'), [
        [
          'Cashback reaches your wallet up to 30 days after the purchase.',
          'يصل الاسترداد النقدي إلى محفظتك خلال 30 يوماً من الشراء.',
        ],
      ]),
      ProfileAbout: terms(TERMS, both('About Rudaza', 'عن ميفورا'), [
        [
          'Rudaza is the mobile wallet of Voza: pay, send and receive money with your phone.',
          'ميفورا محفظة قيلو الإلكترونية: ادفع وأرسل واستلم المال بهاتفك.',
        ],
        [
          'We are licensed by the Central Bank of Jordan as a payment company.',
          'نحن شركة دفع مرخّصة من البنك المركزي الأردني.',
        ],
      ]),
      ProfileCompliant: terms(TERMS, both('Complaints', 'الشكاوى'), [
        [
          'Call 1777 or write to complaints@rudaza.example. We answer within ten working days.',
          'اتصل على 1777 أو راسلنا على complaints@rudaza.example، ونجيبك خلال عشرة أيام عمل.',
        ],
        [
          'If our answer does not satisfy you, the Central Bank of Jordan hears your complaint.',
          'إن لم يُرضك ردنا، فلك أن تتقدم بشكواك إلى البنك المركزي الأردني.',
        ],
      ]),
    },
  }),

  rest: {
    'POST TermsAndConditions/TermsWithScreenName': endpoint(
      'screenName screenType',
      ({ state, params }) => {
        const found = state.terms[params.screenName]
        const items = found?.type === params.screenType ? [found] : []
        return { items }
      },
    ),

    'GET TermsAndConditions/UpdatedTermsAndCon': endpoint('', ({ state }) => ({
      items: Object.entries(state.terms)
        .filter(([, { hasChanged }]) => hasChanged)
        .map(([screenName, { title, type }]) => ({ screenName, title, type })),
    })),
  },
})
