import { t } from '../i18n'
import { navigate } from '../navigation/navigationRef'
import { mapAnswer } from '../services/core/answer'
import { CalcTransFeesWithPromo, type Quote } from '../services/payments/fees'
import {
  IRConfirmRemitance,
  IRValidateTRX,
  type ConfirmedRemittance,
} from '../services/payments/remittance'
import { beginDraft } from '../shared/useDraft'
import { fillIRSettings, type IRSettings } from '../store/flowForms'
import { asQuoted, dinars, money, toFils } from '../utils/amounts'
import { foreignAmount } from '../utils/foreignAmount'
import type { InternationalRemittanceData } from './descriptor'
import { line, payee, rulesOf, type Family } from './rules'

type Priced = Quote & {
  /** The id of the checked remittance, which the payment confirms. */
  reference: string
  /** The amount that the receiver gets, in their currency. */
  received: string
}

const validate = (data: InternationalRemittanceData) =>
  IRValidateTRX({
    AddRecpient: data.addRecipient,
    CityCode: data.city?.CityCode,
    DelvrySrvCode: data.deliveryService.Code,
    Des_Country_iso_code: data.country.Code,
    Des_currency_iso_code: data.currency.Code,
    PromoCode: '',
    RecieverData: data.ExtraData?.length ? JSON.stringify(data.ExtraData) : '',
    Recipient_Relationship: data.RecipientRelationship.Code,
    Send_Amount: data.SendAmount,
    StateCode: data.SpecialCaseData?.isMexico ? data.State?.StateCode : data.State?.Code,
    TemplateID: data.TemplateID,
    WUNumber: data.WUNumber,
    reason_for_sending: data.reasonForSending,
    receiver_CountryIsoCode: data.receiverCountry,
    receiver_CountryName: data.receiverCountryName,
    receiver_Mid_name: data.receiverMidName,
    receiver_first_name: data.receiverFirstName,
    receiver_last_name: data.receiverLastName,
  })

export default {
  'International Remittances': rulesOf<'International Remittances', Priced>({
    identity: ({ InternationalRemittanceData: data }) => [
      data.country.Code,
      data.currency.Code,
      data.deliveryService.Code,
      data.receiverFirstName,
      data.receiverLastName,
      toFils(data.SendAmount),
    ],
    async quote({ InternationalRemittanceData: data }, PromoCode) {
      const answer = mapAnswer(await validate(data), (valid) => ({
        ...valid,
        amount: toFils(data.SendAmount),
        discount: 0,
      }))
      if (answer.outcome !== 'done' || !PromoCode) return answer
      const lowered = await CalcTransFeesWithPromo('300=>IR', {
        Amount: data.SendAmount,
        PromoCode,
        rcvParticipantID: '',
      })
      return mapAnswer(lowered, ({ discount, total, promoText }) => ({
        ...answer.data,
        discount,
        total,
        promoText,
      }))
    },
    rows: ({ InternationalRemittanceData: data }, { received }) => [
      payee(
        t('IRFlow.RecipientName'),
        [data.receiverFirstName, data.receiverMidName, data.receiverLastName]
          .filter(Boolean)
          .join(' '),
      ),
      line(t('IRFlow.SentAmount'), money(toFils(data.SendAmount))),
      line(t('IRFlow.PaymentRecipientGets'), foreignAmount(received, data.currency.Code)),
      line(t('IRFlow.Country'), data.country.Description),
      line(t('IRFlow.DeliveryOption'), data.deliveryService.Description),
      line(t('IRFlow.ExchangeRate'), `${dinars(toFils(data.exchangeRate))} ${data.currency.Code}`),
    ],
    pay: (_, { quote, promoCode, messageId, pin }) =>
      IRConfirmRemitance({
        RefID: quote.reference,
        PromoCode: promoCode,
        MSGGUID: messageId,
        PIN: pin,
      }),
    isIdempotent: () => true,
    next(confirmed, { InternationalRemittanceData: data }, { received, fees, total }) {
      const receipt: IRSettings = {
        Country: data.country,
        Currency: data.currency,
        DeliveryService: data.deliveryService,
        firstName: data.receiverFirstName,
        middleName: data.receiverMidName,
        lastName: data.receiverLastName,
        Calculation: {
          amount: data.SendAmount,
          recipientGets: received,
          wuFees: asQuoted(fees, data.quoted?.wuFees),
          totalAmount: asQuoted(total, data.quoted?.totalAmount),
          exchangeRate: data.exchangeRate,
        },
        ...(confirmed as ConfirmedRemittance | undefined),
      }
      // Closes the forms first, so that Back doesn't return to a remittance that was already sent.
      navigate('HomeScreen')
      beginDraft(fillIRSettings, receipt)
      navigate('InternationalRemittancesSlackScreen', { screen: 'IRReceipt' })
    },
  }),
} satisfies Family<'International Remittances'>
