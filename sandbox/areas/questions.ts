import { defineArea, entityList } from '../define'
import { both, type Both } from '../texts'

declare module '../state' {
  interface State {
    /** Frequently asked questions. The answers are HTML. */
    questions: { question: Both; answer: Both }[]
  }
}

const asked = (question: Both, answer: Both) => ({
  question,
  answer: both(`<p>${answer.english}</p>`, `<p dir="rtl">${answer.arabic}</p>`),
})

export default defineArea({
  seed: () => ({
    questions: [
      asked(
        both('How do I put money into my wallet?', 'كيف أودع المال في محفظتي؟'),
        both(
          'At any agent or Voza shop, by a transfer from your bank, or with your salary.',
          'لدى أي وكيل أو معرض قيلو، أو بحوالة من بنكك، أو مع راتبك.',
        ),
      ),
      asked(
        both('I forgot my PIN. What now?', 'نسيت رقمي السري، ماذا أفعل؟'),
        both(
          'Choose "Forgot your PIN?" where it is asked for, and set a new one with your ID number.',
          'اختر "نسيت الرقم السري؟" حيث يُطلب، وعيّن رقماً جديداً برقم هويتك.',
        ),
      ),
      asked(
        both('Can I take back a transfer?', 'هل يمكنني استرجاع حوالة؟'),
        both(
          'No. Check the name before you confirm. If it went wrong, ask the receiver to return it.',
          'لا، فتحقق من الاسم قبل التأكيد. إن أخطأت فاطلب من المستلم إعادتها.',
        ),
      ),
      asked(
        both('My phone was stolen.', 'سُرق هاتفي.'),
        both(
          'Call 1777 at once. We stop the wallet and its cards until you have a new phone.',
          'اتصل على 1777 فوراً لنوقف المحفظة وبطاقاتها حتى تحصل على هاتف جديد.',
        ),
      ),
      asked(
        both('What does a transfer cost?', 'كم تكلف الحوالة؟'),
        both(
          'To another wallet nothing; the other charges stand under "Charge & Limits".',
          'لا شيء إلى محفظة أخرى، وتجد باقي الرسوم ضمن "الرسوم والحدود".',
        ),
      ),
    ],
  }),

  rest: { 'GET FAQ/Get': entityList((state) => state.questions) },
})
