import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { ForwardIcon } from '../../shared/components/Icon'
import { space } from '../../shared/theme'
import { priceText } from './priceText'

/** The end of a row that opens a voucher: what it costs, and a word about it. */
export const PriceEnd = ({ price, text }: { price: string; text?: string }) => (
  <View style={styles.end}>
    <View style={styles.texts}>
      <AppText bold fontSize={14} lineHeight={20} color={AppColors.lightBlue}>
        {priceText(price)}
      </AppText>
      {!!text && (
        <AppText fontSize={13} lineHeight={18} color={AppColors.textColor}>
          {text}
        </AppText>
      )}
    </View>
    <ForwardIcon />
  </View>
)

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  texts: { alignItems: 'flex-end' },
})
