import Ticket from 'lucide/dist/esm/icons/ticket.mjs'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { searchDigitalVouchers } from '../../services/digitalVouchers'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { SearchedList } from '../../shared/components/lists/SearchedList'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { useAnswer } from '../../shared/useAnswer'
import { VoucherListItem } from './VoucherListItem'

/** Searches all vouchers, by their English and Arabic texts. */
export default function DigitalVoucherSearch({ navigation }: ScreenProps<'DigitalVoucherSearch'>) {
  const vouchers = useAnswer(searchDigitalVouchers, { limit: 500 })
  return (
    <BaseScreen>
      <TobNavBar title={t('DigitalVoucher.DigitalVouchers')} />
      <SearchedList
        answer={vouchers}
        textsOf={({ name, description }) => [
          name.english,
          name.arabic,
          description.english,
          description.arabic,
        ]}
        autoFocus
        event="DigitalVouchersSearch"
        keyOf={({ requestId }) => requestId}
        empty={{ icon: Ticket, title: t('DigitalVoucher.NoVouchers') }}
        renderRow={(voucher) => (
          <VoucherListItem
            item={voucher}
            onPress={() =>
              navigation.navigate('VoucherDetails', {
                provider: voucher.digitalVoucherProviderRQid,
                selectedItem: voucher.requestId,
              })
            }
          />
        )}
      />
    </BaseScreen>
  )
}
