import { dataOf, type Answer } from '../../services/core/answer'
import { BillerPrepaidInquiry, BillersInquiry } from '../../services/bills'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { PayPostPaidBiller, PayPrePaidBiller } from '../../services/payments/bills'
import { billInquiryData } from '../../shared/billers'
import { plainDinars, toFils, type Fils } from '../../utils/amounts'

/** What a kept bill comes to, NaN while that is unknown, and the code that its payment has to name. */
export type Due = { amount: Fils; code: string }

/** The same bill may be kept more than once, under several names. */
export const billKey = (
  bill: Pick<FavoriteRecord, 'billerId' | 'billerNumber' | 'serviceType' | 'servicesIdentity'>,
) => [bill.billerId, bill.billerNumber, bill.serviceType, bill.servicesIdentity].join(' | ')

type Catalogue = Parameters<typeof billInquiryData>[0]

/**
 * How a kept bill is asked for and paid with nothing to fill in. There is no way for one whose amount
 * the holder has to say, or that is no longer offered.
 */
export function wayOf(catalogue: Catalogue, favourite: FavoriteRecord) {
  const found = billInquiryData(catalogue, favourite)
  if (!found || found.type === 2) return
  const isPrePaid = found.type === 3
  const bill = {
    BillerCode: found.Biller.code,
    BillingNo: favourite.billerNumber,
    ServiceType: favourite.serviceType,
  }
  const PrepaidCat = isPrePaid ? found.Service.identifier : ''
  return {
    /** Has a price, and is never overdue. */
    isPrePaid,
    inquire: (): Promise<Answer<{ dueAmnt: string; validationCode?: string }>> =>
      isPrePaid
        ? BillerPrepaidInquiry({ ...bill, DueAmount: '', PrepaidCat })
        : BillersInquiry(bill),
    pay({ amount, code }: Due, pin: string): Promise<Answer> {
      const sum = plainDinars(amount)
      const order = { ...bill, DueAmt: sum, PaidAmt: sum, PromoCode: '', MSGGUID: '', PIN: pin }
      return isPrePaid
        ? PayPrePaidBiller({ ...order, PrepaidCat, ValidationCode: code })
        : PayPostPaidBiller(order)
    },
  }
}

/** Asks what is due on a bill. A refusal says that nothing is. */
export async function askDue(way: ReturnType<typeof wayOf>): Promise<Due> {
  const answer = await way?.inquire()
  if (answer?.outcome === 'refused') return { amount: 0, code: '' }
  const { dueAmnt, validationCode = '' } = (answer && dataOf(answer)) ?? {}
  return { amount: toFils(dueAmnt), code: validationCode }
}
