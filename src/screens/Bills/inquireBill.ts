import { localized, t } from '../../i18n'
import { confirmPaid } from '../../payments/confirmPaid'
import type { PaymentOf } from '../../payments/descriptor'
import { BillerPrepaidInquiry, BillersInquiry } from '../../services/bills'
import { mapAnswer, type Answer } from '../../services/core/answer'
import type { BillInquiryParams } from '../../shared/billers'
import { plainDinars, toFils } from '../../utils/amounts'

export type BillPayment = PaymentOf<'BillersPostPaid'> | PaymentOf<'BillersPrePaid'>

/** The service to inquire about. For an option (type 3), the service that it belongs to. */
export const serviceOf = (params: BillInquiryParams) =>
  params.type === 3 ? params.Service.billerServices[0] : params.Service

/** The name of the service and, if one was chosen, of its option. */
export const serviceNames = (params: BillInquiryParams) =>
  (params.type === 3 ? [serviceOf(params)?.name, params.Service.name] : [params.Service.name]).map(
    localized,
  )

/** The fees, which are part of the amount due: where nothing is due they aren't either. */
const feesOf = ({ dueAmnt, feesAmnt }: { dueAmnt: string; feesAmnt: string }) =>
  toFils(dueAmnt) === 0 ? '0.0' : feesAmnt

/**
 * Inquires about a bill of the national network, and returns the payment for it. `amount` is the amount
 * that the holder typed for a prepaid service.
 */
export async function inquireBill(
  params: BillInquiryParams,
  billingNo: string,
  amount = '',
): Promise<Answer<BillPayment>> {
  const { Biller, Service, type } = params
  const service_type = serviceOf(params)?.serviceType ?? ''
  const bill = {
    biller_code: Biller.code,
    billingNo,
    service_type,
    billerName: localized(Biller.name),
    serviceName: serviceNames(params).join(' \n '),
    categoryName: localized(Biller.categories[0]?.name) || t('Bills.General'),
  }
  const options = {
    IsHaveReceipt: true,
    FavoriteData: { type: '2', searchValue: billingNo },
  } as const
  const query = { BillerCode: Biller.code, BillingNo: billingNo, ServiceType: service_type }

  if (type !== 1) {
    const PrepaidCat = type === 3 ? Service.identifier : ''
    const answer = await BillerPrepaidInquiry({ ...query, DueAmount: amount, PrepaidCat })
    return mapAnswer(answer, ({ dueAmnt, ...codes }) => {
      const feesAmnt = feesOf({ dueAmnt, ...codes })
      const withoutFees = plainDinars(toFils(dueAmnt) - (toFils(feesAmnt) || 0))
      const BillerPrePaid = { ...bill, ...codes, feesAmnt, dueAmnt: withoutFees }
      return { ...options, paymentType: 'BillersPrePaid', BillerPrePaid }
    })
  }

  const inquired = await BillersInquiry(query)
  const answer = mapAnswer(inquired, (due) => ({
    ...options,
    paymentType: 'BillersPostPaid' as const,
    BillerPostPaid: {
      ...bill,
      ...due,
      feesAmnt: feesOf(due),
    },
  }))
  // If nothing is due, an earlier payment of this bill whose response was lost has succeeded.
  const isPaid = inquired.outcome === 'done' && toFils(inquired.data.dueAmnt) === 0
  if (isPaid && answer.outcome === 'done') await confirmPaid(answer.data)
  return answer
}

/** The amount due, fees included. */
export const dueOf = (payment: BillPayment) =>
  payment.paymentType === 'BillersPostPaid'
    ? toFils(payment.BillerPostPaid.dueAmnt)
    : toFils(payment.BillerPrePaid.dueAmnt) + (toFils(payment.BillerPrePaid.feesAmnt) || 0)
