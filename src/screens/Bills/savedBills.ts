import { t } from '../../i18n'
import { refused, type Answer } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { findInquiry } from '../../shared/billers'
import { inquireBill, type BillPayment } from './inquireBill'

/** Identifies a bill, which may be saved several times under different names. */
export const billKey = (
  bill: Pick<FavoriteRecord, 'billerId' | 'billerNumber' | 'serviceType' | 'servicesIdentity'>,
) => [bill.billerId, bill.billerNumber, bill.serviceType, bill.servicesIdentity].join(' | ')

/** Inquires about a saved bill without asking the holder for anything. */
export async function inquireSavedBill(bill: FavoriteRecord): Promise<Answer<BillPayment>> {
  const inquiry = await findInquiry(bill)
  if (inquiry.outcome !== 'done') return inquiry
  if (inquiry.data.type === 2) return refused(t('Bills.PaidAlone'))
  return inquireBill(inquiry.data, bill.billerNumber)
}
