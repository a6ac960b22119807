import { breach, defineArea, refuse, service, type Call } from '../define'
import { pay } from '../ledger'
import { dinars, toFils } from '../money'
import { readTable } from '../readTable'
import { walletNumber } from '../state'
import { priceOf } from '../tariff'
import { both, type Both } from '../texts'
import { ownLine, ownLines } from './topups'

type Bundle = { quota: string; validity: Both; price: string }

declare module '../state' {
  interface State {
    /** The operator's own lines: the numbers of postpaid subscriptions, and the subscription and the bundles of prepaid ones. */
    lines: {
      postpaid: string[]
      subscription: { name: Both; price: string }
      /** By id. */
      bundles: Record<string, Bundle>
    }
  }
}

const bundles = readTable(`
  DATA2  | 2 GB   | 1 day   | يوم واحد | 0.750
  DATA10 | 10 GB  | 7 days  | 7 أيام   | 3.000
  DATA40 | 40 GB  | 30 days | 30 يوماً | 9.500
  DATA99 | 100 GB | 30 days | 30 يوماً | 15.000
`)

const isPostpaid = ({ state }: Call, number: string) =>
  state.lines.postpaid.includes(ownLine(number))

function priceSubscription(call: Call, number: string, promoCode: string) {
  // The client recognises postpaid lines by this text.
  if (isPostpaid(call, number))
    refuse('This service is available only for prepaid line, the entered number is postpaid line.')
  return priceOf(call.state, '200', toFils(call.state.lines.subscription.price), promoCode)
}

/** Monthly subscriptions and internet bundles of the operator's own lines. */
export default defineArea({
  seed: () => ({
    lines: {
      postpaid: ['0790000002', '0795550100', '301234567'],
      subscription: { name: both('Max 50 GB', 'ماكس 50 جيجابايت'), price: '11.600' },
      bundles: Object.fromEntries(
        bundles.map(([id, quota, validity = '', validityAr = '', price]) => [
          id,
          { quota, validity: both(validity, validityAr), price },
        ]),
      ),
    },
  }),

  private: {
    VQ_CalculateVozaMSAmount: service('TL', 'PromoCode BParty', (call) => {
      const { PromoCode, BParty } = call.params
      const { fee, discount, total, promoText } = priceSubscription(call, BParty, PromoCode)
      return [
        {
          MSType: call.state.lines.subscription.name,
          AmountWithTax: dinars(total),
          DiscountValue: discount ? dinars(discount) : undefined,
          Fees: fee ? dinars(fee) : undefined,
          PromoDesc: promoText || undefined,
        },
      ]
    }),

    VQ_MSRechargeWithPromoCode: service('TL', 'BParty PromoCode MSGGUID {Password}', (call) => {
      const { BParty, PromoCode } = call.params
      const { amount } = priceSubscription(call, BParty, PromoCode)
      const line = { party: ownLine(BParty), place: ownLines }
      const sent = pay(call, { code: '200', amount, promoCode: PromoCode, ...line })
      return { TransactionReference: sent.reference }
    }),

    VQ_GetVozaEligibleCMSBundles: service(
      'T',
      'SenderWalletNumber ReceiverWalletNumber LanguageID',
      (call) => {
        if (isPostpaid(call, call.params.ReceiverWalletNumber))
          refuse(both('This line has no bundles.', 'لا توجد حزم لهذا الخط.'))
        return Object.entries(call.state.lines.bundles).map(([id, bundle]) => ({
          Quota: bundle.quota,
          Validity: bundle.validity,
          Price: bundle.price,
          ServiceID: id,
        }))
      },
      { success: 'data' },
    ),

    VQ_ActivateVozaCMSOffer: service(
      'TL',
      'SenderWalletNumber ReceiverWalletNumber ServiceId MsgGUID PromoCode Password#',
      (call) => {
        const { SenderWalletNumber, ReceiverWalletNumber, ServiceId, PromoCode } = call.params
        if (walletNumber(SenderWalletNumber) !== call.wallet.number)
          breach('"SenderWalletNumber" must be the holder’s own')
        const bundle = call.state.lines.bundles[ServiceId]
        if (!bundle) return refuse(both('This bundle is over.', 'انتهت هذه الحزمة.'))
        const line = { party: ownLine(ReceiverWalletNumber), place: ownLines }
        const payment = { amount: toFils(bundle.price), promoCode: PromoCode, ...line }
        const sent = pay(call, { code: 'bundle', ...payment })
        return { TransactionReference: sent.reference }
      },
    ),
  },
})
