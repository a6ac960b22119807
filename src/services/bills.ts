import { privateService } from './core/defineService'
import {
  nonEmptyText,
  firstRow,
  required,
  or,
  record,
  rows,
  text,
  optionalText,
  type ReadBy,
} from './core/read'
import { keyValueRecord } from './keyValueRecord'

// Inquiries return the amount due, before a payment.

/** An empty due amount is unknown: it does not mean that nothing is due or that the bill is paid. */
const due = { dueAmnt: optionalText, feesAmnt: or(nonEmptyText, '0.0') }
const bounds = { dueDate: text, lower: text, upper: text }

/** A post-paid bill of the national network. The fees are in the due amount and its bounds. */
export const BillersInquiry = privateService(
  'eFawateercomBillInquiry',
  'TL',
  ['BillingNo', 'BillerCode', 'ServiceType'],
  required(keyValueRecord({ ...due, ...bounds, allowPart: text })),
)

/** The price of a pre-paid service. The due amount includes the fees. */
export const BillerPrepaidInquiry = privateService(
  'eFawateercomPrepaidValidation',
  'TL',
  ['BillerCode', 'BillingNo', 'ServiceType', 'DueAmount', 'PrepaidCat'],
  required(keyValueRecord({ ...due, prepaidCat: text, validationCode: text })),
)

/** The due amount of a post-paid mobile line. */
export const VozaPostPaidInquiry = privateService(
  'VQ_VozaPostPaidInquiry',
  'TL',
  ['BParty'],
  record({ Balance: nonEmptyText }),
)

const extraData = record({
  ExtraData: required(keyValueRecord({ ...due, ...bounds, Name: optionalText })),
})

/** A bill of a biller outside the national network. The fees are added to the due amount. */
export const VQBillBillInquiry = privateService(
  'VQBillBillInquiry',
  'TL',
  ['BillerCode', 'BillingNo', 'ServiceType', 'IsNewVersion?'],
  extraData,
  { fixed: { IsNewVersion: 'true' } },
)
export type FixedBill = ReadBy<typeof extraData>['ExtraData']

const associationService = record({
  serviceTypeField: nonEmptyText,
  enDescField: optionalText,
  arDescField: optionalText,
})
export type AssociationService = ReadBy<typeof associationService>

/** The services of an association, such as its membership. */
export const VQBillGetBillersByCategory = privateService(
  'VQBillGetBillersByCategory',
  'TL',
  ['CategoryCode'],
  firstRow(record({ servicesField: rows(associationService) })),
)
