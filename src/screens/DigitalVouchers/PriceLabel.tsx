import { StyleSheet } from 'react-native'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ink, radius, space } from '../../shared/theme'
import { withCurrency } from '../../utils/amounts'

/** The price, placed over the lower corner of a voucher's picture. */
export const PriceLabel = ({ price }: { price: string }) => (
  <AppText bold color={ink.strong} style={styles.label}>
    {withCurrency(price)}
  </AppText>
)

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    bottom: space.s,
    end: space.s,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: radius.round,
    backgroundColor: AppColors.white,
    overflow: 'hidden',
  },
})
