import { t } from '../i18n'
import { done } from '../services/core/answer'
import { CalcTransFeesReturn, CalcTransFeesWithPromo } from '../services/payments/fees'
import { VQMW_ReturnPayment } from '../services/payments/shops'
import {
  IBANTransfer,
  RudazaTransfer,
  RudazaTransferForRequester,
} from '../services/payments/transfers'
import { toFils } from '../utils/amounts'
import { receiverOf } from '../utils/mobileNumbers'
import { line, note, payee, person, priceOf, type Family } from './rules'

type Transfers = 'Money Transfer' | 'IBAN' | 'TransferRequest' | 'Return Payment'

/** An IBAN in groups of four characters, as banks print it, so that the holder can compare it. */
const groupedIBAN = (IBAN: string) => IBAN.replace(/.{4}(?!$)/g, '$& ')

export default {
  'Money Transfer': {
    identity: ({ MoneyTransferData: { recipient, destination, amount } }) => [
      receiverOf(recipient),
      destination?.Value,
      toFils(amount),
    ],
    quote: ({ MoneyTransferData: { amount, recipient, purpose, destination } }, PromoCode) =>
      CalcTransFeesWithPromo('205=>TransferMoneyIndividual', {
        Amount: amount,
        BParty: recipient,
        PromoCode,
        TrxPurpose: purpose?.Value,
        rcvParticipantID: destination?.Value,
      }),
    rows: ({ MoneyTransferData: { recipient, destination, note: text } }, { payeeName }) => [
      line(t('TransferMoney.TransactionType'), t('TransferMoney.TransferMoney')),
      ...person(
        t('TransferMoney.Beneficiary'),
        recipient,
        t('TransferMoney.BeneficiaryName'),
        payeeName,
      ),
      line(t('TransferMoney.Destination'), destination?.Txt),
      note(t('TransferMoney.Note'), text),
    ],
    pay: ({ MoneyTransferData: { amount, recipient, purpose, destination, note } }, order) =>
      RudazaTransfer({
        Amount: amount,
        BParty: recipient,
        Notes: note,
        TrxPurpose: purpose?.Value,
        rcvParticipantID: destination?.Value,
        MSGGUID: order.messageId,
        Password: order.pin,
      }),
    isIdempotent: () => true,
    isRated: true,
    favourite: ({ MoneyTransferData: { recipient } }) => ({ contact: recipient, favType: '1' }),
  },

  IBAN: {
    identity: ({ IBANData: { IBAN, amount } }) => [IBAN, toFils(amount)],
    quote: ({ IBANData: { IBAN, amount, transferPurpose, bankName } }, PromoCode) =>
      CalcTransFeesWithPromo('302=>IBAN', {
        Amount: amount,
        BParty: IBAN,
        PromoCode,
        TrxPurpose: transferPurpose.Value,
        rcvParticipantID: bankName.Value,
      }),
    rows: ({ IBANData: { IBAN, fullName, bankName, note: text } }) => [
      line(t('TransferMoney.TransactionType'), t('IBAN.TransferToIBAN')),
      line(t('IBAN.IBANNo'), groupedIBAN(IBAN)),
      payee(t('IBAN.Name'), fullName),
      line(t('IBAN.BankName'), bankName.Txt),
      note(t('TransferMoney.Note'), text),
    ],
    pay: ({ IBANData }, order) =>
      IBANTransfer({
        RecIBAN: IBANData.IBAN,
        Amount: IBANData.amount,
        rcvParticipantID: IBANData.bankName.Value,
        PurposeID: IBANData.transferPurpose.Value,
        receiverAddress: IBANData.address,
        receiverName: IBANData.fullName,
        PromoCode: order.promoCode,
        Note: IBANData.note,
        PIN: order.pin,
      }),
    favourite: ({ IBANData: { IBAN, fullName, address } }) => ({
      contact: '',
      favType: '4',
      billerNumber: IBAN,
      billerName: fullName,
      billerId: address,
      serviceType: 'IBAN',
      servicesIdentity: 'IBANService',
    }),
  },

  TransferRequest: {
    identity: ({ TransferRequestData: data }) => [data.RequestID, data.RecieverRecordID],
    quote: ({ TransferRequestData: { amount } }) => done(priceOf(toFils(amount))),
    rows: ({ TransferRequestData: data }) => [
      line(t('RequestMoney.TransactionType'), t('RequestMoney.MoneyRequest')),
      ...person(
        t('RequestMoney.WalletID'),
        data.recipient,
        t('RequestMoney.Recipient'),
        data.recipientName,
      ),
      line(t('RequestMoney.BillingNumber'), data.billingNumber),
      line(
        t('RequestMoney.AmountType'),
        t(data.amountType === '0' ? 'RequestMoney.Optional' : 'RequestMoney.Mandatory'),
      ),
      note(t('RequestMoney.Note'), data.note),
    ],
    pay: ({ TransferRequestData }, order) =>
      RudazaTransferForRequester({
        Amount: TransferRequestData.amount,
        BParty: TransferRequestData.recipient,
        Notes: TransferRequestData.note,
        RecieverRecordID: TransferRequestData.RecieverRecordID,
        RequestID: TransferRequestData.RequestID,
        MSGGUID: order.messageId,
        Password: order.pin,
      }),
    isIdempotent: () => true,
  },

  'Return Payment': {
    identity: ({ ReturnPaymentData: { Reference } }) => [Reference],
    quote: ({ ReturnPaymentData: { amount, Reference, BParty, Transaction } }) =>
      CalcTransFeesReturn({
        Amount: amount,
        RefId: Reference,
        BParty,
        Transaction,
        rcvParticipantID: 'ZAVADIV0',
      }),
    rows: ({ ReturnPaymentData: { SenderInfo, transactionType, returnReasonText } }) => [
      payee(t('ReturnPayment.SenderName'), receiverOf(SenderInfo)),
      line(t('TransferMoney.TransactionType'), transactionType),
      line(t('ReturnPayment.ReturnReason'), returnReasonText),
    ],
    pay: ({ ReturnPaymentData: { returnReason, Reference } }, { pin }) =>
      VQMW_ReturnPayment({ ReasonId: returnReason, TrxId: Reference, PIN: pin }),
    isReturn: true,
  },
} satisfies Family<Transfers>
