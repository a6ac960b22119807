import { defineArea, service } from '../define'
import { lookup } from '../lookup'

/** The participant ids of our own wallets and of our companies; other houses have theirs. */
export const OWN = 'ZAVADIV0'
export const COMPANIES = 'QELOJOPX'

/** Clients offer the second one first. */
const wallets = lookup(`
  SAWTJOPX | Sawt Pay            | صوت باي
  ${OWN}   | Rudaza              | ميفورا
  JISRJOPX | Jisr Wallet         | محفظة جسر
  NAQDJOPX | Naqd                | نقد
`)

export const banks = lookup(`
  AMCBJOAX | Amman Merchants Bank       | بنك تجار عمان
  NOBJJOAX | Northern Bank of Jordan    | بنك الشمال الأردني
  PETRJOAX | Petra Savings Bank         | بنك البتراء للتوفير
  GULFJOAX | Aqaba Gulf Bank            | بنك خليج العقبة
  ZAYTJOAX | Zaytoun Islamic Bank       | بنك الزيتون الإسلامي
  RIVRJOAX | River Housing Bank         | بنك النهر للإسكان
`)

const companies = lookup(`
  ${COMPANIES} | Rudaza merchants   | تجار ميفورا
  SAWTJOPX     | Sawt Pay merchants | تجار صوت باي
  NAQDJOPX     | Naqd merchants     | تجار نقد
`)

const purposes = lookup(`
  1101 | Family support     | إعالة الأسرة
  1102 | Salary             | راتب
  1103 | Rent               | إيجار
  1104 | Goods or services  | سلع أو خدمات
  1105 | Repaying a loan    | سداد قرض
  1106 | Study costs        | مصاريف دراسية
  1107 | Medical costs      | مصاريف علاج
  1108 | Gift               | هدية
`)

/** The houses of the instant-payment network, and what a transfer may be for. */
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
    ),
  },
})
