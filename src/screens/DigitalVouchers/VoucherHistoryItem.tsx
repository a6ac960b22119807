import Gift from 'lucide/dist/esm/icons/gift.mjs'
import Ticket from 'lucide/dist/esm/icons/ticket.mjs'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { VoucherPurchaseRecord } from '../../services/digitalVouchers'
import { ListItem } from '../../shared/components/lists/ListItem'
import { RowEnd } from '../../shared/components/lists/RowEnd'
import { space } from '../../shared/theme'
import { withCurrency } from '../../utils/amounts'

type Props = { item: VoucherPurchaseRecord; onPress: () => void }

/** The row of a voucher that was bought. */
export function VoucherHistoryItem({ item, onPress }: Props) {
  return (
    <ListItem
      icon={item.Is_gift ? Gift : Ticket}
      title={item.Vouher_Name}
      description={item.TS}
      right={
        <RowEnd
          value={withCurrency(item.Voucher_final_Price)}
          text={item.Is_gift ? t('DigitalVoucher.Gift') : undefined}
        />
      }
      onPress={onPress}
      style={styles.row}
    />
  )
}

const styles = StyleSheet.create({ row: { minHeight: 72, marginHorizontal: space.xl } })
