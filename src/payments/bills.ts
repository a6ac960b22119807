import { t } from '../i18n'
import { BillersInquiry, VozaPostPaidInquiry, VQBillBillInquiry } from '../services/bills'
import { done, mapAnswer, refused, type Answer } from '../services/core/answer'
import {
  PayAgriculturalEng,
  PayPostPaidBiller,
  PayPrePaidBiller,
  PayTalabat,
  RudazaPostpaidWithPromo,
} from '../services/payments/bills'
import { CalcTransFeesWithPromo, CheckOperatorBill } from '../services/payments/fees'
import { asQuoted, exactDinars, money, toFils } from '../utils/amounts'
import type { BillerPostPaid, BillerPrePaid, TalabatBillsData } from './descriptor'
import { line, payee, priceOf, type Family, type Rules } from './rules'

type Bills =
  | 'TalabatBills'
  | 'VozaBills'
  | 'MadaBills'
  | 'ACTBills'
  | 'AgriEng'
  | 'BillersPostPaid'
  | 'BillersPrePaid'

/** The bounds of a part payment, without the fees that the biller includes in them. */
function boundsOf({ lower, upper, feesAmnt, allowPart }: BillerPostPaid | TalabatBillsData) {
  const fees = toFils(feesAmnt) || 0
  return allowPart
    ? { lower: Math.max(0, toFils(lower) - fees), upper: Math.max(0, toFils(upper) - fees) }
    : null
}

function boundRows(data: BillerPostPaid | TalabatBillsData) {
  const bounds = boundsOf(data)
  return bounds
    ? [
        line(t('Bills.MinimumPayment'), money(bounds.lower)),
        line(t('Bills.MaximumPayment'), money(bounds.upper)),
      ]
    : []
}

/** Refuses a bill of which another amount is due by now, such as because another phone has paid it. */
const ifStillDue = (shown: string, now: Answer<string>) =>
  now.outcome === 'done' && toFils(now.data) !== toFils(shown)
    ? refused(t('Bills.HasChanged'))
    : now

const operatorBill: Rules<'VozaBills' | 'MadaBills'> = {
  identity: ({ VozaBillsData: { bParty } }) => [bParty],
  // The service only says whether the bill can be paid: the price is the amount that the holder chose.
  quote: async ({ VozaBillsData: { amount } }, PromoCode) =>
    mapAnswer(
      await CheckOperatorBill('102=>payRudaza', { Amount: amount, BParty: 'bill', PromoCode }),
      () => priceOf(toFils(amount)),
    ),
  rows: ({ VozaBillsData: { bParty } }) => [payee(t('Bills.Receiver'), bParty)],
  async check({ VozaBillsData: { amount, bParty } }) {
    const answer = await VozaPostPaidInquiry({ BParty: bParty })
    return ifStillDue(
      amount,
      mapAnswer(answer, ({ Balance }) => Balance),
    )
  },
  pay: ({ VozaBillsData: { amount, bParty } }, { total, promoCode, messageId, pin }) =>
    RudazaPostpaidWithPromo({
      Amount: asQuoted(total, amount),
      BParty: bParty,
      PromoCode: promoCode,
      MSGGUID: messageId,
      Password: pin,
    }),
  isIdempotent: () => true,
  mayStayDue: true,
  bounds: () => ({}),
}

const billFavourite = (
  { biller_code, billingNo, service_type }: BillerPostPaid | BillerPrePaid,
  billName: string,
) => ({
  contact: '',
  favType: '2',
  billerId: biller_code,
  billerNumber: billingNo,
  serviceType: service_type,
  billName,
})

const billRows = (data: BillerPostPaid | BillerPrePaid) => [
  payee(t('Bills.BillerName'), data.billerName),
  line(t('Bills.CategoryName'), data.categoryName),
  line(t('Bills.ServiceName'), data.serviceName),
  line(t('Bills.BillingNumber'), data.billingNo),
]

export default {
  VozaBills: operatorBill,
  MadaBills: operatorBill,

  TalabatBills: {
    isCodeUnpriced: () => true,
    identity: ({ TalabatBillsData: data }) => [data.Billercode, data.billingNo, data.service_type],
    quote: ({ TalabatBillsData: { dueAmnt, feesAmnt } }) =>
      done(priceOf(toFils(dueAmnt), toFils(feesAmnt) || 0)),
    rows: ({ TalabatBillsData: data }) => [
      line(t('Bills.BillingNumber'), data.billingNo),
      line(t('PaymentFlow.Category'), t('PaymentFlow.Business')),
      payee(t('PaymentFlow.ServiceType'), data.serviceTypeText),
      line(t('Bills.DueAmount'), money(toFils(data.dueAmnt))),
      ...boundRows(data),
    ],
    async check({ TalabatBillsData: { Billercode, billingNo, service_type, dueAmnt } }) {
      const bill = { BillerCode: Billercode, BillingNo: billingNo, ServiceType: service_type }
      const answer = await VQBillBillInquiry(bill)
      return ifStillDue(
        dueAmnt,
        mapAnswer(answer, ({ ExtraData }) => ExtraData.dueAmnt),
      )
    },
    pay: ({ TalabatBillsData: data }, { total, promoCode, messageId, pin }) =>
      PayTalabat({
        BillerCode: data.Billercode,
        BillingNo: data.billingNo,
        DueAmt: exactDinars(total),
        PaidAmt: exactDinars(total),
        PromoCode: promoCode,
        ServiceType: data.service_type,
        MSGGUID: messageId,
        PIN: pin,
      }),
    isIdempotent: () => true,
    mayStayDue: true,
    bounds: ({ TalabatBillsData }) => boundsOf(TalabatBillsData),
  },

  ACTBills: {
    identity: ({ ACTBillsData: data }) => [
      data.Billercode,
      data.customerID,
      data.billingNo,
      toFils(data.amountData),
    ],
    quote: ({ ACTBillsData: { amountData } }, PromoCode) =>
      CalcTransFeesWithPromo('216=>ACTBills', {
        Amount: amountData,
        PromoCode,
        rcvParticipantID: '',
      }),
    rows: ({ ACTBillsData: { customerID, billingNo, amountData } }) => [
      payee(t('Bills.CustomerId'), customerID),
      line(t('Bills.BillNumber'), billingNo),
      line(t('Bills.Amount'), money(toFils(amountData))),
    ],
    purpose: ({ ACTBillsData: { customerID } }) => `${t('Bills.ACTTitle')} (${customerID})`,
    pay: ({ ACTBillsData: data }, { promoCode, pin }) =>
      PayTalabat({
        BillerCode: data.Billercode,
        BillingNo: data.billingNo ? `${data.customerID}-${data.billingNo}` : data.customerID,
        DueAmt: data.dueAmnt || '0',
        PaidAmt: data.amountData,
        PromoCode: promoCode,
        ServiceType: data.service_type,
        // The biller takes no message id.
        MSGGUID: '',
        PIN: pin,
      }),
  },

  AgriEng: {
    identity: ({ AgriEngData: data }) => [data.billingNo, data.service_type, toFils(data.dueAmnt)],
    quote: ({ AgriEngData: { dueAmnt } }, PromoCode) =>
      CalcTransFeesWithPromo('217=>AgriculturalEng', {
        Amount: dueAmnt,
        PromoCode,
        rcvParticipantID: '',
      }),
    rows: ({ AgriEngData: { serviceTypeText, billingNo, Name } }) => [
      line(t('Bills.TransactionType'), serviceTypeText),
      payee(t('Bills.Recipient'), t('Bills.AgriculturalEngTitle')),
      line(t('Bills.BillingNumber'), billingNo),
      line(t('Bills.Name'), Name),
    ],
    pay: ({ AgriEngData: data }, { promoCode, messageId, pin }) =>
      PayAgriculturalEng({
        BillerCode: data.Billercode,
        BillingNo: data.billingNo,
        DueAmt: data.dueAmnt,
        Name: data.Name,
        PaidAmt: data.dueAmnt,
        PromoCode: promoCode,
        ServiceType: data.service_type,
        MSGGUID: messageId,
        PIN: pin,
      }),
    isIdempotent: () => true,
  },

  BillersPostPaid: {
    isCodeUnpriced: () => true,
    identity: ({ BillerPostPaid: data }) => [data.biller_code, data.billingNo, data.service_type],
    quote({ BillerPostPaid: { dueAmnt, feesAmnt, discount } }) {
      const [due, fees] = [toFils(dueAmnt), toFils(feesAmnt) || 0]
      return done({ ...priceOf(due - fees, fees, toFils(discount) || 0), total: due })
    },
    rows: ({ BillerPostPaid: data }) => [
      ...billRows(data),
      line(t('Bills.IssueDate'), data.dueDate),
      line(t('Bills.DueAmount'), money(toFils(data.dueAmnt))),
      ...boundRows(data),
    ],
    async check({ BillerPostPaid: { biller_code, billingNo, service_type, dueAmnt } }) {
      const bill = { BillerCode: biller_code, BillingNo: billingNo, ServiceType: service_type }
      return ifStillDue(
        dueAmnt,
        mapAnswer(await BillersInquiry(bill), (now) => now.dueAmnt),
      )
    },
    pay: ({ BillerPostPaid: data }, { total, promoCode, messageId, pin }) =>
      PayPostPaidBiller({
        BillerCode: data.biller_code,
        BillingNo: data.billingNo,
        DueAmt: data.dueAmnt || '0',
        PaidAmt: asQuoted(total, data.dueAmnt),
        PromoCode: promoCode,
        ServiceType: data.service_type,
        MSGGUID: messageId,
        PIN: pin,
      }),
    isIdempotent: () => true,
    mayStayDue: true,
    bounds: ({ BillerPostPaid }) => boundsOf(BillerPostPaid),
    favourite: ({ BillerPostPaid }, name) => billFavourite(BillerPostPaid, name),
    isNamed: true,
  },

  BillersPrePaid: {
    isCodeUnpriced: () => true,
    identity: ({ BillerPrePaid: data }) => [
      data.biller_code,
      data.billingNo,
      data.service_type,
      data.prepaidCat,
      toFils(data.dueAmnt),
    ],
    quote: ({ BillerPrePaid: { dueAmnt, feesAmnt, discount } }) =>
      done(priceOf(toFils(dueAmnt), toFils(feesAmnt) || 0, toFils(discount) || 0)),
    rows: ({ BillerPrePaid: data }) => [
      ...billRows(data),
      line(t('Bills.DueAmount'), money(toFils(data.dueAmnt))),
    ],
    pay: ({ BillerPrePaid: data }, { total, promoCode, messageId, pin }) =>
      PayPrePaidBiller({
        BillerCode: data.biller_code,
        BillingNo: data.billingNo,
        DueAmt: exactDinars(total),
        PaidAmt: exactDinars(total),
        PromoCode: promoCode,
        ServiceType: data.service_type,
        PrepaidCat: data.prepaidCat,
        ValidationCode: data.validationCode,
        MSGGUID: messageId,
        PIN: pin,
      }),
    isIdempotent: () => true,
    favourite: ({ BillerPrePaid }, name) => ({
      ...billFavourite(BillerPrePaid, name),
      servicesIdentity: BillerPrePaid.prepaidCat,
    }),
    isNamed: true,
  },
} satisfies Family<Bills>
