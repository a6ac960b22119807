import { t } from '../../i18n'
import { refused, type Answer } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { billInquiryData, loadBillers } from '../../shared/billers'
import { store } from '../../store/store'
import { inquireBill, type BillPayment } from './inquireBill'

/** Identifies a bill, which may be saved several times under different names. */
export const billKey = (
  bill: Pick<FavoriteRecord, 'billerId' | 'billerNumber' | 'serviceType' | 'servicesIdentity'>,
) => [bill.billerId, bill.billerNumber, bill.serviceType, bill.servicesIdentity].join(' | ')

/** The inquiry parameters of a saved bill. Loads the catalogue of billers first. */
export async function findInquiry(bill: FavoriteRecord) {
  await Promise.all(loadBillers(store.dispatch))
  return billInquiryData(store.getState(), bill)
}

/** Inquires about a saved bill without asking the holder for anything. */
export async function inquireSavedBill(bill: FavoriteRecord): Promise<Answer<BillPayment>> {
  const inquiry = await findInquiry(bill)
  if (!inquiry) return refused(t('Bills.NotOffered'))
  if (inquiry.type === 2) return refused(t('Bills.PaidAlone'))
  return inquireBill(inquiry, bill.billerNumber)
}
