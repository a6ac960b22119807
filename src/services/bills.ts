import { ifGiven, refused, type Answer } from './core/answer'
import { privateService } from './core/defineService'
import {
  mapped,
  nonEmptyText,
  required,
  or,
  orNull,
  record,
  rows,
  text,
  optionalText,
  othersText,
  type Read,
  type ReadBy,
  flag,
} from './core/read'
import { keyValueRecord } from './keyValueRecord'

// Inquiries return the amount due, before a payment.

/** An empty due amount is unknown: it does not mean that nothing is due or that the bill is paid. */
const due = { dueAmnt: optionalText, feesAmnt: or(nonEmptyText, '0.0') }
const bounds = { dueDate: text, lower: text, upper: text }

/** The national network refuses with the code -1 or without data. With data any other code is a success. */
function judged<Data>(answer: Answer<Data | null>) {
  const given = ifGiven(answer)
  return given.outcome === 'done' && given.code === -1 ? refused(given.message, given.code) : given
}

const postPaidBill = privateService(
  'eFawateercomBillInquiry',
  'TL',
  ['BillingNo', 'BillerCode', 'ServiceType'],
  orNull(keyValueRecord({ ...due, ...bounds, allowPart: or(flag, false) })),
  { success: 'data', extras: { isPassword: false } },
)
/** A post-paid bill of the national network. The fees are in the due amount and its bounds. */
export const BillersInquiry = async (bill: Parameters<typeof postPaidBill>[0]) =>
  judged(await postPaidBill(bill))

const prePaidService = privateService(
  'eFawateercomPrepaidValidation',
  'TL',
  ['BillerCode', 'BillingNo', 'ServiceType', 'DueAmount', 'PrepaidCat'],
  orNull(keyValueRecord({ ...due, prepaidCat: text, validationCode: text })),
  { success: 'data', extras: { isPassword: false } },
)
/** The price of a pre-paid service. The due amount includes the fees. */
export const BillerPrepaidInquiry = async (service: Parameters<typeof prePaidService>[0]) =>
  judged(await prePaidService(service))

/** The due amount of a post-paid mobile line. */
export const VozaPostPaidInquiry = privateService(
  'VQ_VozaPostPaidInquiry',
  'TL',
  ['BParty'],
  record({ Balance: nonEmptyText }),
  { success: 'one' },
)

const fixedBill = keyValueRecord({ ...due, ...bounds })
const memberBill = keyValueRecord({ ...due, Name: othersText })
export type FixedBill = ReadBy<typeof fixedBill>
export type MemberBill = ReadBy<typeof memberBill>

const inquiry = <Bill>(bill: Read<Bill>) =>
  privateService(
    'VQBillBillInquiry',
    'TL',
    ['BillerCode', 'BillingNo', 'ServiceType', 'IsNewVersion?'],
    record({ ExtraData: required(bill) }),
    { fixed: { IsNewVersion: 'true' }, success: 'one' },
  )
/** A bill of a biller outside the national network. The fees are added to the due amount. */
export const VQBillBillInquiry = inquiry(fixedBill)
/** The same for the agricultural engineers' association, whose bills may have no bounds. */
export const VQBillBillInquiryV1 = inquiry(memberBill)

const associationService = record({
  serviceTypeField: nonEmptyText,
  enDescField: optionalText,
  arDescField: optionalText,
})
export type AssociationService = ReadBy<typeof associationService>

/** The services of the first association of a category, such as its membership. */
export const VQBillGetBillersByCategory = privateService(
  'VQBillGetBillersByCategory',
  'TL',
  ['CategoryCode'],
  mapped(
    rows(record({ servicesField: rows(associationService) })),
    ([first]) => first?.servicesField ?? [],
  ),
  { success: 'data' },
)
