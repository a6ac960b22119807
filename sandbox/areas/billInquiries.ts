import { defineArea, refuse, service } from '../define'
import { dinars } from '../money'
import { readTable } from '../readTable'
import type { State } from '../state'
import { priceOf } from '../tariff'
import { both } from '../texts'
import { daysAgo, jordanTime } from '../times'
import { ownLine } from './topups'

declare module '../state' {
  interface State {
    /** What was paid of each bill in fils, by its biller, service and number. */
    paidBills: Record<string, number>
  }
}

export type Bill = { BillerCode: string; BillingNo: string; ServiceType: string }

const keyOf = ({ BillerCode, BillingNo, ServiceType }: Bill) =>
  [BillerCode, ServiceType, BillingNo].join(' ')

/** What bills beside the national network usually come to. */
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

const digitsOf = (text: string) =>
  [...text].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 40

export const billOfLine = (line: string): Bill => ({
  BillerCode: 'line',
  BillingNo: line,
  ServiceType: '',
})

/** What is left to pay of a bill, in fils without the fee. Every number has one of its own. */
function findBill(state: State, bill: Bill) {
  const usual = usualOf(state, bill)
  if (!usual || bill.BillingNo.length < 4)
    return refuse(
      both('This number is not known to the biller.', 'هذا الرقم غير معروف لدى المفوتر.'),
      -1,
    )
  const whole = Math.round((usual.due * (80 + digitsOf(bill.BillingNo))) / 500) * 5
  const due = whole - (state.paidBills[keyOf(bill)] ?? 0)
  if (due <= 0)
    refuse(both('Nothing is due on this bill.', 'لا يوجد مبلغ مستحق على هذه الفاتورة.'), -1)
  return { due, least: Math.min(usual.least ?? due, due), isInParts: !!usual.least }
}

/** Notes what was paid, so that a later inquiry does not ask for it again. */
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
    // Here the fee is in the due amount and its bounds already.
    eFawateercomBillInquiry: service('TL', 'BillingNo BillerCode ServiceType', (call) => {
      const { due, least, isInParts } = findBill(call.state, call.params)
      const { fee } = priceOf(call.state, 'billNetwork', due)
      return pairs({
        dueAmnt: dinars(due + fee),
        feesAmnt: dinars(fee),
        dueDate: dueDate(),
        lower: dinars(least + fee),
        upper: dinars(due + fee),
        allowPart: String(isInParts),
      })
    }),

    VQBillBillInquiry: service(
      'TL',
      'BillerCode=1001|1002|1003|1004 BillingNo ServiceType IsNewVersion=true',
      ({ state, params }) => {
        const { due, least } = findBill(state, params)
        const name = engineers[digitsOf(params.BillingNo) % engineers.length]!
        return {
          ExtraData: pairs({
            dueAmnt: dinars(due),
            feesAmnt: dinars(0),
            upper: dinars(due),
            lower: dinars(least),
            dueDate: dueDate(),
            ...(params.BillerCode === '1004' && { Name: name }),
          }),
        }
      },
    ),

    VQ_VozaPostPaidInquiry: service('TL', 'BParty', ({ state, params }) => {
      const line = ownLine(params.BParty)
      if (!state.lines.postpaid.includes(line))
        refuse(both('This line has no bills.', 'لا توجد فواتير لهذا الخط.'))
      const { due } = findBill(state, billOfLine(line))
      return { Balance: dinars(due) }
    }),

    VQBillGetBillersByCategory: service('TL', 'CategoryCode=NGO', () => [
      { billerCodeField: '1004', servicesField: engineerServices },
    ]),
  },
})
