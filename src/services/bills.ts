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
import { figures } from './figures'

// What is due, before anything is paid.

/** An empty due amount is one that was not told: neither is nothing due, nor was the bill paid. */
const due = { dueAmnt: optionalText, feesAmnt: or(nonEmptyText, '0.0') }
const bounds = { dueDate: text, lower: text, upper: text }

/** A post-paid bill of the national network. The fees are in the due amount and its bounds. */
export const BillersInquiry = privateService(
  'eFawateercomBillInquiry',
  'TL',
  ['BillingNo', 'BillerCode', 'ServiceType'],
  required(figures({ ...due, ...bounds, allowPart: text })),
)

/** What a pre-paid service will cost. The fees are in the due amount. */
export const BillerPrepaidInquiry = privateService(
  'eFawateercomPrepaidValidation',
  'TL',
  ['BillerCode', 'BillingNo', 'ServiceType', 'DueAmount', 'PrepaidCat'],
  required(figures({ ...due, prepaidCat: text, validationCode: text })),
)

/** What is due on a line that is paid by the month. */
export const VozaPostPaidInquiry = privateService(
  'VQ_VozaPostPaidInquiry',
  'TL',
  ['BParty'],
  record({ Balance: nonEmptyText }),
)

const extraData = record({
  ExtraData: required(figures({ ...due, ...bounds, Name: optionalText })),
})

/** A bill of the billers beside the national network. The fees come on top of the due amount. */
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
