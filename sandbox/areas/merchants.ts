import { defineArea, refuse, service } from '../define'
import { pay } from '../ledger'
import { dinars, toFils } from '../money'
import { readTable } from '../readTable'
import type { State } from '../state'
import { both, type Both } from '../texts'
import { COMPANIES } from './participants'

type Merchant = {
  title: Both
  /** Id of the participant that receives the merchant's payments. */
  participant: string
}
type MerchantCode = {
  /** The merchant's alias, to which payments are sent. */
  merchant: string
  /** In fils, or 0 for a code without an amount. */
  amount: number
  till: string
  bill: string
}

declare module '../state' {
  interface State {
    /** By alias. */
    merchants: Record<string, Merchant>
    /** The QR codes at the merchants' tills, by their text. */
    merchantCodes: Record<string, MerchantCode>
  }
}

const merchants = readTable(`
  RAINBOW  | ${COMPANIES} | Rainbow Coffee                       | قهوة قوس قزح
  ZAYTOUNA | ${COMPANIES} | Zaytouna Restaurant                  | مطعم زيتونة
  BUSTAN   | ${COMPANIES} | Al-Bustan Market                     | سوق البستان
  WARAQ    | SAWTJOPX     | Waraq Books                          | مكتبة ورق
  SALAM    | ${COMPANIES} | Dar Al-Salam Pharmacy and Baby Goods | صيدلية دار السلام ومستلزمات الأطفال
`)

const codes = readTable(`
  RAINBOW  | 3250    | T-02 | 40817
  ZAYTOUNA | 16800   | T-01 | 40822
  SALAM    | 1       | T-07 | 40829
  BUSTAN   | 5000000 | T-03 | 40831
`)

/** Finds a merchant by alias. If a participant is given, it must be the merchant's. */
export const findMerchant = ({ merchants }: State, name: string, participant?: string) => {
  const merchant = Object.hasOwn(merchants, name.toUpperCase())
    ? merchants[name.toUpperCase()]
    : undefined
  if (!merchant || (participant && participant !== merchant.participant))
    return refuse(both('There is no merchant of this name.', 'لا يوجد تاجر بهذا الاسم.'))
  return merchant
}

/** Merchants, who are paid by QR code or by their alias. */
export default defineArea({
  seed: () => ({
    merchants: Object.fromEntries(
      merchants.map(([name, participant, english = '', arabic = '']) => [
        name,
        { title: both(english, arabic), participant },
      ]),
    ),
    merchantCodes: Object.fromEntries(
      codes.map(([merchant = '', amount, till = '', bill = '']) => [
        `RUDAZA*${merchant}*${till}*${bill}`,
        { merchant, amount: Number(amount), till, bill },
      ]),
    ),
  }),

  private: {
    VQ_DecodeMerchQRPOST: service('TL', 'QRCode', ({ state, params }) => {
      const code = Object.hasOwn(state.merchantCodes, params.QRCode)
        ? state.merchantCodes[params.QRCode]!
        : refuse(both("This is no merchant's code.", 'هذا ليس رمز تاجر.'))
      const { merchant, amount, till, bill } = code
      return [
        {
          serviceName: merchant,
          transactionAmount: amount ? dinars(amount) : undefined,
          TermianlID: till,
          MerchChannel: 'QR',
          BillNumber: bill,
        },
      ]
    }),

    VQ_MerchPaymentByQRPOST: service(
      'TL',
      'MerchServiceName Amount Comments TerminalUserID MerchChannel RefernceNumber MSGGUID {PIN}',
      (call) => {
        const { MerchServiceName, Amount, Comments } = call.params
        const { title } = findMerchant(call.state, MerchServiceName)
        const payment = { party: MerchServiceName, place: title, note: Comments }
        const sent = pay(call, { code: '201', amount: toFils(Amount), ...payment })
        return { TransactionReference: sent.reference }
      },
    ),

    RudazaMerchantPayment: service(
      'TL',
      'Amount BParty Notes TrxPurpose rcvParticipantID {Password}',
      (call) => {
        const { Amount, BParty, Notes, rcvParticipantID } = call.params
        const { title } = findMerchant(call.state, BParty, rcvParticipantID)
        const payment = { party: BParty, place: title, note: Notes }
        const sent = pay(call, { code: '206', amount: toFils(Amount), ...payment })
        return { TransactionReference: sent.reference }
      },
    ),
  },
})
