import Ticket from 'lucide/dist/esm/icons/ticket.mjs'
import { StyleSheet } from 'react-native'
import { localized } from '../../i18n'
import type { DigitalVoucher } from '../../services/digitalVouchers'
import { ListItem } from '../../shared/components/lists/ListItem'
import { RowEnd } from '../../shared/components/lists/RowEnd'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { space } from '../../shared/theme'
import { withCurrency } from '../../utils/amounts'

type Props = { item: DigitalVoucher; onPress: () => void }

/** The row of a voucher in the search results. */
export const VoucherListItem = ({ item, onPress }: Props) => (
  <ListItem
    // English in both languages, since brands are known by their English names.
    title={item.name.english}
    description={localized(item.description)}
    left={<ServerPicture path={item.mainImage} icon={Ticket} style={styles.picture} />}
    right={
      <RowEnd value={withCurrency(item.price)} text={localized(item.digitalVoucherRegions?.name)} />
    }
    onPress={onPress}
    style={styles.row}
  />
)

const styles = StyleSheet.create({
  row: { marginHorizontal: space.xl },
  picture: { width: 55, height: 55, borderRadius: 14 },
})
