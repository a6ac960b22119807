import { defineArea, service } from '../define'
import { lookup } from '../lookup'

/** The participant ids of the operator's own wallets: of people, and of companies. */
export const OWN = 'ZAVADIV0'
export const COMPANIES = 'QELOJOPX'

/** The client shows the second one first. */
const wallets = lookup(`
  SAWTJOPX | Sawt Pay            | صوت باي
  ${OWN}   | Rudaza              | ميفورا
  JISRJOPX | Jisr Wallet         | محفظة جسر
  NAQDJOPX | Naqd                | نقد
`)

export const banks = lookup(`
  ARABJOAX | Arab Bank           | البنك العربي
  HBHOJOAX | Housing Bank        | بنك الإسكان
  JIBAJOAM | Islamic Bank        | البنك الإسلامي الأردني
  CAABJOAM | Cairo Amman Bank    | بنك القاهرة عمان
  BJORJOAX | Bank of Jordan      | بنك الأردن
  UBSIJOAX | Bank Al etihad      | بنك الاتحاد
`)

const companies = lookup(`
  ${COMPANIES} | Rudaza merchants   | تجار ميفورا
  SAWTJOPX     | Sawt Pay merchants | تجار صوت باي
  NAQDJOPX     | Naqd merchants     | تجار نقد
`)

export const purposes = lookup(`
  1101 | Family support     | إعالة الأسرة
  1102 | Salary             | راتب
  1103 | Rent               | إيجار
  1104 | Goods or services  | سلع أو خدمات
  1105 | Repaying a loan    | سداد قرض
  1106 | Study costs        | مصاريف دراسية
  1107 | Medical costs      | مصاريف علاج
  1108 | Gift               | هدية
`)

/** The purposes of payments to companies. */
export const companyPurposes = lookup(`
  2101 | Goods           | سلع
  2102 | Services        | خدمات
  2103 | Subscription    | اشتراك
  2104 | Membership fees | رسوم عضوية
`)

/** The participants of the instant-payment network, and the purposes of transfers. */
export default defineArea({
  private: {
    VQ_GetParticipants: service(
      'TL',
      'ReceiverWalletID ReceiverWalletType=M|C TransID=205|206 isBank=0|1',
      ({ params }) => {
        if (params.ReceiverWalletType !== 'M') return companies
        return params.isBank === '1' ? banks : wallets
      },
    ),
    VQ_GetOperationPurposes: service(
      'TL',
      'ReceiverWalletID ReceiverWalletType=M|C TransID=205|206',
      () => purposes,
      { success: 'data' },
    ),
  },
})
