import Ticket from 'lucide/dist/esm/icons/ticket.mjs'
import { StyleSheet, View } from 'react-native'
import { localized } from '../../i18n'
import type { DigitalVoucher } from '../../services/digitalVouchers'
import { AppText } from '../../shared/components/content/AppText'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ScreenWidth } from '../../shared/screen'
import { ink, radius, space } from '../../shared/theme'
import { PriceLabel } from './PriceLabel'
import { RegionFlag } from './RegionFlag'

type Props = { voucher: DigitalVoucher; onPress: () => void }

/** The card of a voucher in the list of a category. */
export const VoucherCard = ({ voucher, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View>
      <ServerPicture
        path={voucher.logoImage || voucher.mainImage}
        icon={Ticket}
        style={styles.picture}
      />
      <View style={styles.flag}>
        <RegionFlag code={voucher.digitalVoucherRegions?.code} />
      </View>
      <PriceLabel price={voucher.price} />
    </View>
    <AppText numberOfLines={2} color={ink.strong}>
      {localized(voucher.name)}
    </AppText>
  </Touchable>
)

const WIDTH = ScreenWidth * 0.4

const styles = StyleSheet.create({
  card: { width: WIDTH, gap: space.s },
  picture: { width: WIDTH, height: WIDTH * 0.8, borderRadius: radius.card },
  flag: { position: 'absolute', top: space.s, start: space.s },
})
