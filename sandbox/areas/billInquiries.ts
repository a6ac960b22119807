import { defineArea, refuse, service } from '../define'
import { dinars } from '../money'
import { readTable } from '../readTable'
import { walletNumber, type State } from '../state'
import { priceOf } from '../tariff'
import { both } from '../texts'
import { daysAgo, jordanTime } from '../times'

declare module '../state' {
  interface State {
    /** The paid part of each bill in fils, by biller, service and number. */
    paidBills: Record<string, number>
  }
}

export type Bill = { BillerCode: string; BillingNo: string; ServiceType: string }

const keyOf = ({ BillerCode, BillingNo, ServiceType }: Bill) =>
  [BillerCode, ServiceType, BillingNo].join(' ')

/** Typical amounts of bills that are not in the national bill network, in fils. */
const usualOfFixed: Record<string, number> = {
  line: 18_000,
  1001: 24_500,
  1002: 180_000,
  1003: 95_000,
}
const usualOfEngineers: Record<string, number> = {
  MEMBER: 60_000,
  PENSION: 96_000,
  HEALTH: 140_000,
}
const engineers = ['Yousef Ahmad Haddad', 'Lina Omar Khoury', 'Samer Issa Zoubi']

const engineerServices = readTable(`
  MEMBER  | Membership       | العضوية
  PENSION | Pension          | التقاعد
  HEALTH  | Health insurance | التأمين الصحي
`).map(([serviceTypeField, enDescField, arDescField]) => ({
  serviceTypeField,
  enDescField,
  arDescField,
}))

function usualOf({ bills }: State, { BillerCode, ServiceType }: Bill) {
  const service = bills.services.find(
    ({ serviceType, billers: [biller] }) =>
      serviceType === ServiceType && biller?.code === BillerCode,
  )
  if (service) return bills.usual[service.requestId]
  const due = usualOfFixed[BillerCode] ?? usualOfEngineers[ServiceType]
  return due ? { due, least: 1_000 } : undefined
}

const hashOf = (text: string) =>
  [...text].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 40

export const billOfLine = (line: string): Bill => ({
  BillerCode: 'line',
  BillingNo: line,
  ServiceType: '',
})

/**
 * The unpaid part of a bill, in fils without the fee. The bill's amount is derived from the billing number, so
 * that each number always has the same bill.
 */
function findBill(state: State, bill: Bill) {
  const usual = usualOf(state, bill)
  if (!usual || bill.BillingNo.length < 4)
    return refuse(
      both('This number is not known to the biller.', 'هذا الرقم غير معروف لدى المفوتر.'),
    )
  const whole = Math.round((usual.due * (80 + hashOf(bill.BillingNo))) / 500) * 5
  const due = whole - (state.paidBills[keyOf(bill)] ?? 0)
  if (due <= 0) refuse(both('Nothing is due on this bill.', 'لا يوجد مبلغ مستحق على هذه الفاتورة.'))
  return { due, least: Math.min(usual.least ?? due, due), isInParts: !!usual.least }
}

/** Records a payment, so that the next inquiry returns only the rest. */
export function settleBill(state: State, bill: Bill, amount: number) {
  const key = keyOf(bill)
  state.paidBills[key] = (state.paidBills[key] ?? 0) + amount
}

const pairs = (figures: Record<string, string>) =>
  Object.entries(figures).map(([key, value]) => ({ key, value }))

function dueDate() {
  const { day, month, year } = jordanTime(daysAgo(-12))
  return `${day}/${month}/${year}`
}

export default defineArea({
  seed: () => ({ paidBills: {} }),

  private: {
    // This service includes the fee in the due amount and its limits.
    eFawateercomBillInquiry: service(
      'TLp',
      'BillingNo BillerCode ServiceType',
      (call) => {
        const { due, least, isInParts } = findBill(call.state, call.params)
        const { fee } = priceOf(call.state, 'billNetwork', due)
        return pairs({
          dueAmnt: dinars(due + fee),
          ...(fee && { feesAmnt: dinars(fee) }),
          dueDate: dueDate(),
          lower: dinars(least + fee),
          upper: dinars(due + fee),
          allowPart: String(isInParts),
        })
      },
      { success: 'data' },
    ),

    VQBillBillInquiry: service(
      'TL',
      'BillerCode=1001|1002|1003|1004 BillingNo ServiceType IsNewVersion=true',
      ({ state, params }) => {
        const { due, least } = findBill(state, params)
        const name = engineers[hashOf(params.BillingNo) % engineers.length]!
        const bounds = { upper: dinars(due), lower: dinars(least), dueDate: dueDate() }
        return {
          ExtraData: pairs({
            dueAmnt: dinars(due),
            feesAmnt: '',
            ...(params.BillerCode === '1004' ? { Name: name } : bounds),
          }),
        }
      },
      { success: 'one' },
    ),

    VQ_VozaPostPaidInquiry: service(
      'TL',
      'BParty',
      ({ state, params }) => {
        const line = walletNumber(params.BParty)
        if (!state.lines.postpaid.includes(line))
          refuse(both('This line has no bills.', 'لا توجد فواتير لهذا الخط.'))
        const { due } = findBill(state, billOfLine(line))
        return { Balance: dinars(due) }
      },
      { success: 'one' },
    ),

    VQBillGetBillersByCategory: service(
      'TL',
      'CategoryCode=NGO',
      () => [{ billerCodeField: '1004', servicesField: engineerServices }],
      { success: 'data' },
    ),
  },
})
