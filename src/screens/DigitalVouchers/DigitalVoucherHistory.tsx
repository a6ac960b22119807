import Tickets from 'lucide/dist/esm/icons/tickets.mjs'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { getDigitalVoucherHistory } from '../../services/digitalVouchers'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { SearchedList } from '../../shared/components/lists/SearchedList'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { useAnswer } from '../../shared/useAnswer'
import { useAppSelector } from '../../store/store'
import { VoucherHistoryItem } from './VoucherHistoryItem'

/** The vouchers that the holder has bought, gifts included. */
export default function DigitalVoucherHistory({
  navigation,
}: ScreenProps<'DigitalVoucherHistory'>) {
  const MSISDN = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletId)
  const { data, ...history } = useAnswer(getDigitalVoucherHistory, { MSISDN })
  return (
    <BaseScreen>
      <TobNavBar title={t('DigitalVoucher.HistoryTitle')} />
      <SearchedList
        answer={{ ...history, data: data && [...data.PurchaseData, ...data.GiftData] }}
        textsOf={({ Vouher_Name, Vouher_Desc }) => [Vouher_Name, localized(Vouher_Desc)]}
        isRefusalEmpty
        least={2}
        keyOf={({ Vouher_Serial }, index) => `${Vouher_Serial} ${index}`}
        rowHeight={64}
        empty={{ icon: Tickets, title: t('DigitalVoucher.NoHistory') }}
        renderRow={(item) => (
          <VoucherHistoryItem
            item={item}
            onPress={() => navigation.navigate('DigitalVouchersDetails', { item })}
          />
        )}
      />
    </BaseScreen>
  )
}
