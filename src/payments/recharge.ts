import { t } from '../i18n'
import { done, ifCodeOne, mapAnswer } from '../services/core/answer'
import { EncryptDataPin } from '../services/core/encryption'
import {
  eFawateercomPrepaidPayment,
  eFawateercomPrepaidValidation,
  type Validation,
} from '../services/payments/bills'
import { CalcTransFeesWithPromo, type Quote } from '../services/payments/fees'
import {
  MSRechargeWithPromoCode,
  VozaTopUpWithPromo,
  VQ_ActivateVozaCMSOffer,
} from '../services/payments/recharge'
import {
  CalculateVozaMSAmount,
  VQ_GetVozaEligibleCMSBundles,
  type Subscription,
} from '../services/recharge'
import { toFils } from '../utils/amounts'
import { receiverOf } from '../utils/mobileNumbers'
import { line, payee, priceOf, rulesOf, type Family } from './rules'

type Recharges = 'TopUp' | 'Offers079' | 'Monthly Subscription Recharge'

/** Takes apart the price of a subscription, which includes its fees and its discount. */
function priceOfLine({ MSType, AmountWithTax, DiscountValue, Fees, PromoDesc }: Subscription) {
  const discount = toFils(DiscountValue) || 0
  const fees = toFils(Fees) || 0
  const amount = toFils(AmountWithTax) - fees + discount
  return { ...priceOf(amount, fees, discount), promoText: PromoDesc, subscription: MSType }
}

export default {
  TopUp: rulesOf<'TopUp', Quote & { validation?: Validation }>({
    identity({ TopUpData: data }) {
      if (data.providerName === 'Voza')
        return [data.recipient, data.vozaTopup.type, toFils(data.vozaTopup.amount)]
      const { billerCode, serviceType, prepaidCat } = data.eFawateercomTopupData
      return [data.recipient, billerCode, serviceType, prepaidCat]
    },
    isCodeUnpriced: ({ TopUpData }) => TopUpData.providerName !== 'Voza',
    async quote({ TopUpData: data }, PromoCode) {
      if (data.providerName === 'Voza')
        return CalcTransFeesWithPromo('200=>Topup', {
          Amount: data.vozaTopup.taxedAmount,
          BParty: data.recipient,
          ItemID: data.vozaTopup.type,
          PromoCode,
        })
      const { billerCode, prepaidCat, serviceType } = data.eFawateercomTopupData
      const answer = await eFawateercomPrepaidValidation({
        BillerCode: billerCode,
        BillingNo: data.recipient,
        PrepaidCat: prepaidCat,
        ServiceType: serviceType,
      })
      return mapAnswer(answer, (validation) => {
        const fees = toFils(validation.feesAmnt)
        return { ...priceOf(toFils(validation.dueAmnt) - fees, fees), validation }
      })
    },
    rows: ({ TopUpData: data }) => [
      payee(t('PaymentFlow.RechargeFlow.Recipient'), data.recipient),
      line(
        t('PaymentFlow.RechargeFlow.VoucherTypeAndAmount'),
        data.providerName === 'Voza'
          ? `${data.vozaTopup.type} ${data.vozaTopup.amount}`
          : data.eFawateercomTopupData.prepaidCat,
      ),
    ],
    pay({ TopUpData: data }, { quote, promoCode, messageId, pin }) {
      if (data.providerName === 'Voza')
        return VozaTopUpWithPromo({
          Amount: data.vozaTopup.taxedAmount,
          BParty: data.recipient,
          VoucherType: data.vozaTopup.type,
          PromoCode: promoCode,
          MSGGUID: messageId,
          Password: pin,
        })
      const { dueAmnt, billerCode, billingNo, prepaidCat, serviceType, validationCode } =
        quote.validation!
      return eFawateercomPrepaidPayment({
        PromoCode: promoCode,
        BillerCode: billerCode,
        BillingNo: billingNo,
        DueAmt: dueAmnt,
        PaidAmt: dueAmnt,
        PrepaidCat: prepaidCat,
        ServiceType: serviceType,
        ValidationCode: validationCode,
        MSGGUID: messageId,
        PIN: pin,
      })
    },
    isIdempotent: () => true,
    favourite: ({ TopUpData: { recipient } }) => ({ contact: recipient, favType: '1' }),
  }),

  'Monthly Subscription Recharge': rulesOf<
    'Monthly Subscription Recharge',
    Quote & { subscription: string }
  >({
    identity: ({ MSRechargeData: { phoneNumber } }) => [receiverOf(phoneNumber)],
    quote: async ({ MSRechargeData: { phoneNumber } }, PromoCode) =>
      mapAnswer(
        ifCodeOne(await CalculateVozaMSAmount({ PromoCode, BParty: phoneNumber })),
        priceOfLine,
      ),
    rows: ({ MSRechargeData: { phoneNumber } }, { subscription }) => [
      payee(t('PaymentFlow.RechargeFlow.RecipientNumber'), phoneNumber),
      line(t('PaymentFlow.RechargeFlow.VoucherDenomination'), subscription),
    ],
    pay: ({ MSRechargeData: { phoneNumber } }, { promoCode, messageId, pin }) =>
      MSRechargeWithPromoCode({
        BParty: phoneNumber,
        PromoCode: promoCode,
        MSGGUID: messageId,
        Password: pin,
      }),
    isIdempotent: () => true,
    favourite: ({ MSRechargeData: { phoneNumber } }) => ({ contact: phoneNumber, favType: '1' }),
  }),

  Offers079: {
    isCodeUnpriced: () => true,
    identity: ({ Offers079Data: { RecipientNumber, serivceId } }) => [
      receiverOf(RecipientNumber),
      serivceId,
    ],
    async quote(
      { Offers079Data: { WalletId, RecipientNumber, serivceId, Amount, fees } },
      _,
      isPaying,
    ) {
      const quoteOf = (price: string) => ({
        ...priceOf(toFils(price), toFils(fees ?? 0)),
        total: toFils(price),
      })
      if (!isPaying) return done(quoteOf(Amount))
      // The request names no price, so the bundle is charged at the current one.
      const line = { SenderWalletNumber: WalletId, ReceiverWalletNumber: RecipientNumber }
      return mapAnswer(await VQ_GetVozaEligibleCMSBundles(line), (bundles) =>
        quoteOf(bundles.find(({ ServiceID }) => ServiceID === serivceId)?.Price ?? Amount),
      )
    },
    rows: ({ Offers079Data: { RecipientNumber, Quota } }) => [
      payee(t('079offers.RecipientNumber'), RecipientNumber),
      line(t('079offers.InternetBundle'), Quota),
    ],
    pay: ({ Offers079Data }, { promoCode, messageId, pin }) =>
      VQ_ActivateVozaCMSOffer({
        SenderWalletNumber: Offers079Data.WalletId,
        ReceiverWalletNumber: Offers079Data.RecipientNumber,
        ServiceId: Offers079Data.serivceId,
        MsgGUID: messageId,
        PromoCode: promoCode,
        Password: EncryptDataPin(pin),
      }),
    needsPin: true,
    isIdempotent: () => true,
    favourite: ({ Offers079Data: { RecipientNumber } }) => ({
      contact: RecipientNumber,
      favType: '1',
    }),
    needsBalance: true,
  },
} satisfies Family<Recharges>
