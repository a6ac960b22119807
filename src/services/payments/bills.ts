import { privateService } from '../core/defineService'
import { amountText, nonEmptyText, or } from '../core/read'
import { keyValueRecord } from '../keyValueRecord'

const figure = or(nonEmptyText, '0')
/** The validation of a pre-paid bill or top-up, which returns its price. */
const validation = keyValueRecord({
  dueAmnt: amountText,
  feesAmnt: or(amountText, '0'),
  billerCode: figure,
  billingNo: figure,
  prepaidCat: figure,
  serviceType: figure,
  validationCode: figure,
})

export type Validation = ReturnType<typeof validation>

const validate = privateService(
  'eFawateercomPrepaidValidation',
  'TL',
  ['BillerCode', 'BillingNo', 'DueAmount?', 'PrepaidCat', 'ServiceType'],
  validation,
  { success: 'one' },
)
/** A service with a single category is sent without the category. */
const categoryOf = (PrepaidCat: string, ServiceType: string) =>
  PrepaidCat === ServiceType ? '' : PrepaidCat

type Service = { PrepaidCat: string; ServiceType: string }

export const eFawateercomPrepaidValidation = ({
  PrepaidCat,
  ServiceType,
  ...given
}: Service & { BillerCode: string; BillingNo: string; DueAmount?: string }) =>
  validate({ ...given, PrepaidCat: categoryOf(PrepaidCat, ServiceType), ServiceType })

/** Pays for a top-up of another operator's line. */
export const eFawateercomPrepaidPayment = privateService('eFawateercomPrepaidPayment', 'TLN', [
  'PromoCode',
  'BillerCode',
  'BillingNo',
  'DueAmt',
  'PaidAmt',
  'PrepaidCat',
  'ServiceType',
  'ValidationCode',
  'MSGGUID',
])

const payPrePaid = privateService('eFawateercomPrepaidPayment', 'TLN', [
  'BillerCode',
  'BillingNo',
  'DueAmt',
  'PaidAmt',
  'PromoCode',
  'ServiceType',
  'PrepaidCat',
  'ValidationCode',
  'MSGGUID',
])
export const PayPrePaidBiller = ({
  PrepaidCat,
  ServiceType,
  ...given
}: Parameters<typeof payPrePaid>[0] & Service) =>
  payPrePaid({ ...given, PrepaidCat: categoryOf(PrepaidCat, ServiceType), ServiceType })

export const PayPostPaidBiller = privateService('eFawateercomPostpaidPayment', 'TLN', [
  'BillerCode',
  'BillingNo',
  'DueAmt',
  'PaidAmt',
  'PromoCode',
  'ServiceType',
  'MSGGUID',
])

/** Pays a bill of the operator's own lines. */
export const RudazaPostpaidWithPromo = privateService('RudazaPostpaidWithPromo', 'TLP', [
  'Amount',
  'BParty',
  'PromoCode',
  'MSGGUID',
])

const isNewVersion = { fixed: { IsNewVersion: true } }

/** Pays the bills of delivery riders and of the customs agency. */
export const PayTalabat = privateService(
  'VQBillPostpaidPayment',
  'TLN',
  [
    'BillerCode',
    'BillingNo',
    'DueAmt',
    'InqRefNo?',
    'PaidAmt',
    'PromoCode',
    'ServiceType',
    'MSGGUID',
    'IsNewVersion?',
  ],
  undefined,
  isNewVersion,
)

/** Pays the agricultural engineers' association. Unlike `PayTalabat`, the request has the member's name. */
export const PayAgriculturalEng = privateService(
  'VQBillPostpaidPayment',
  'TLN',
  [
    'BillerCode',
    'BillingNo',
    'DueAmt',
    'Name',
    'InqRefNo?',
    'PaidAmt',
    'PromoCode',
    'ServiceType',
    'MSGGUID',
    'IsNewVersion?',
  ],
  undefined,
  isNewVersion,
)
