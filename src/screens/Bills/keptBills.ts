import { t } from '../../i18n'
import { refused, type Answer } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { billInquiryData, loadBillers } from '../../shared/billers'
import { store } from '../../store/store'
import { inquireBill, type BillPayment } from './inquireBill'

/** The same bill may be kept more than once, under several names. */
export const billKey = (
  bill: Pick<FavoriteRecord, 'billerId' | 'billerNumber' | 'serviceType' | 'servicesIdentity'>,
) => [bill.billerId, bill.billerNumber, bill.serviceType, bill.servicesIdentity].join(' | ')

/** What the inquiry of a kept bill is opened with, once the catalogue is there. */
export async function findWay(bill: FavoriteRecord) {
  await Promise.all(loadBillers(store.dispatch))
  return billInquiryData(store.getState(), bill)
}

/** Asks what is due on a kept bill, with nothing to fill in. */
export async function inquireKept(bill: FavoriteRecord): Promise<Answer<BillPayment>> {
  const way = await findWay(bill)
  if (!way) return refused(t('Bills.NotOffered'))
  if (way.type === 2) return refused(t('Bills.PaidAlone'))
  return inquireBill(way, bill.billerNumber)
}
