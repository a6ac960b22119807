import Ticket from 'lucide/dist/esm/icons/ticket.mjs'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { DigitalVoucher } from '../../services/digitalVouchers'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, radius, raised, smooth, space } from '../../shared/theme'
import { PriceLabel } from './PriceLabel'
import { RegionFlag } from './RegionFlag'
import { JORDAN } from './regions'

type Props = { voucher: DigitalVoucher; onBuy: () => void }

/** A voucher with its buy button, as a page of the carousel. */
export function VoucherSlide({ voucher, onBuy }: Props) {
  const { mainImage, price, name, isAvailable, digitalVoucherRegions: region } = voucher
  return (
    <View role="group" aria-label={localized(name)} style={styles.card}>
      <View>
        <ServerPicture path={mainImage} icon={Ticket} style={styles.picture} />
        {/* Vouchers for Jordan need no flag. */}
        {region?.code !== JORDAN && (
          <View style={styles.flag}>
            <RegionFlag code={region?.code} size={36} />
          </View>
        )}
        <PriceLabel price={price} />
      </View>
      <View style={styles.title}>
        <AppText size="heading" numberOfLines={2} textAlign="center" color={ink.strong}>
          {localized(name)}
        </AppText>
      </View>
      <VQButton
        type="solid"
        title={t(isAvailable ? 'DigitalVoucher.Buy' : 'DigitalVoucher.OutOfStock')}
        disabled={!isAvailable}
        onPress={onBuy}
        width="100%"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    padding: space.m,
    paddingBottom: space.l,
    backgroundColor: AppColors.white,
    ...smooth(radius.sheet),
    ...raised,
  },
  picture: { width: '100%', aspectRatio: 1 / 1.2, ...smooth(radius.card) },
  flag: { position: 'absolute', top: space.m, start: space.m },
  // The height of two lines, so that the buttons of all cards are aligned.
  title: { height: 74, justifyContent: 'center' },
})
