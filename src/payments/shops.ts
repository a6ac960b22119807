import { t } from '../i18n'
import { navigate } from '../navigation/navigationRef'
import { CalcMerchantFees, CalcTransFeesWithPromo } from '../services/payments/fees'
import {
  CheckVoucherStock,
  MerchPaymentByQRPOST,
  MRPurchaseWithPromo,
  RudazaDonationPayment,
  RudazaMerchantPayment,
} from '../services/payments/shops'
import { toFils } from '../utils/amounts'
import type { MerchantData } from './descriptor'
import { line, note, payee, type Family } from './rules'

/** The members that a scanned and a typed merchant payment share, under the same names. */
const merchantOf = (data: MerchantData) =>
  data.isQR
    ? { name: data.qr.MerchServiceName, amount: data.qr.Amount, note: data.qr.Comments, ...data.qr }
    : { name: data.merchant.serviceName, note: data.merchant.Notes, ...data.merchant }

export default {
  Merchant: {
    identity({ MerchantData: data }) {
      const { name, amount } = merchantOf(data)
      return data.isQR
        ? [name, toFils(amount), data.qr.TerminalUserID, data.qr.RefernceNumber]
        : [name, toFils(amount), data.merchant.ServiceProvider?.Value]
    },
    quote({ MerchantData }, PromoCode) {
      const { name, amount, ServiceProvider } = merchantOf(MerchantData)
      return CalcMerchantFees(MerchantData.isQR ? '201=>QRPayment' : '206=>MerchantPayment', {
        Amount: amount,
        BParty: name,
        PromoCode,
        rcvParticipantID: ServiceProvider?.Value ?? '',
      })
    },
    rows({ MerchantData }) {
      const { name, ServiceProvider, note: text } = merchantOf(MerchantData)
      return [
        line(t('MerchantFlow.TransactionType'), t('MerchantFlow.Merchant')),
        payee(t('MerchantFlow.MerchantName'), name),
        ...(MerchantData.isQR ? [] : [line(t('TransferMoney.Destination'), ServiceProvider?.Txt)]),
        note(t('MerchantFlow.Note'), text),
      ]
    },
    pay({ MerchantData: data }, { messageId, pin }) {
      if (data.isQR) {
        const { ServiceProvider: _, ...qr } = data.qr
        return MerchPaymentByQRPOST({ ...qr, MSGGUID: messageId, PIN: pin })
      }
      return RudazaMerchantPayment({
        Amount: data.merchant.amount,
        BParty: data.merchant.serviceName,
        Notes: data.merchant.Notes,
        rcvParticipantID: data.merchant.ServiceProvider?.Value,
        Password: pin,
      })
    },
    isIdempotent: ({ MerchantData }) => MerchantData.isQR,
  },

  'Digital Voucher': {
    identity: ({ DigitalVoucherData: { denominationID, giftData } }) => [
      denominationID,
      giftData?.phoneNumber,
    ],
    quote: ({ DigitalVoucherData: { price, denominationID } }, PromoCode) =>
      CalcTransFeesWithPromo('208=>DigitalVoucher', {
        Amount: price,
        BParty: 'EVOUCHER',
        ItemID: denominationID,
        PromoCode,
      }),
    rows: ({ DigitalVoucherData: { title, region, giftData, email, note: text } }) => [
      payee(t('DigitalVoucher.Denomination'), title),
      line(t('DigitalVoucher.Region'), region),
      line(t('DigitalVoucher.RecipientName'), giftData?.giftRecipientName),
      line(t('DigitalVoucher.RecipientPhone'), giftData?.phoneNumber),
      line(t('DigitalVoucher.RecipientEmail'), giftData?.email),
      line(t('DigitalVoucher.Email'), email),
      note(t('DigitalVoucher.Note'), text),
    ],
    purpose: ({ DigitalVoucherData: { title } }) => title,
    check: ({ DigitalVoucherData: data }) =>
      CheckVoucherStock({ DenominationID: data.denominationID }),
    pay: ({ DigitalVoucherData: data }, { promoCode, messageId, pin }) =>
      MRPurchaseWithPromo({
        DenominationID: data.denominationID,
        Email: data.email,
        Is_gift: data.giftData ? 1 : 0,
        Note: data.note,
        Quantity: 1,
        Rec_Email: data.giftData?.email,
        Rec_MSDIN: data.giftData?.phoneNumber,
        Rec_Name: data.giftData?.giftRecipientName,
        Voucher_final_Price: data.price,
        PromoCode: promoCode,
        MSGGUID: messageId,
        Password: pin,
      }),
    isIdempotent: () => true,
    // The history shows the code of the voucher.
    successMessage: () => ({
      other: {
        title: t('DigitalVoucher.HistoryTitle'),
        onPress() {
          navigate('HomeScreen')
          navigate('DigitalVoucherHistory')
        },
      },
    }),
  },

  Corporate: {
    // Not by `destination`, which depends on whether the list of participants was loaded.
    identity: ({ CorporateData: data }) => [
      data.serviceName,
      data.referenceNumber,
      toFils(data.amount),
    ],
    quote: ({ CorporateData: { amount, serviceName } }, PromoCode) =>
      CalcTransFeesWithPromo('207=>Donation', { Amount: amount, BParty: serviceName, PromoCode }),
    rows: ({ CorporateData: { provider, donationProviderName, note: text } }) => [
      payee(t('CorporateFlow.Providers'), provider),
      line(t('CorporateFlow.Service'), donationProviderName),
      note(t('CorporateFlow.Note'), text),
    ],
    pay: ({ CorporateData: data }, { messageId, pin }) =>
      RudazaDonationPayment({
        Amount: data.amount,
        DonationServiceName: data.serviceName,
        Notes: `${data.referenceNumber} _ ${data.note}`,
        rcvParticipantID: data.destination ?? 'ZAVADIV0',
        MSGGUID: messageId,
        UserPIN: pin,
      }),
    isIdempotent: () => true,
    successMessage: ({ CorporateData: corporateData }) => ({
      text: `${t('PaymentFlow.TransactionDone')}\n${t('CorporateFlow.ShareExperience')}`,
      other: {
        title: t('CorporateFlow.InviteFriends'),
        onPress: () =>
          navigate('CorporateSlackScreen', { screen: 'InviteFriends', params: { corporateData } }),
      },
    }),
  },
} satisfies Family<'Merchant' | 'Digital Voucher' | 'Corporate'>
