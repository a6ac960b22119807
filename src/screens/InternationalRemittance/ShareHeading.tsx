import Share2 from 'lucide/dist/esm/icons/share-2.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { Icon } from '../../shared/components/content/Icon'
import { Spinner } from '../../shared/components/motion/Spinner'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { space } from '../../shared/theme'

type Props = {
  onShare: () => void
  /** Whether what is shared still loads, or couldn't be loaded. */
  isLoading?: boolean
  isLost?: boolean
}

/** The heading above a remittance's details, with a share button. */
export const ShareHeading = ({ onShare, isLoading, isLost }: Props) => (
  <View style={styles.heading}>
    <Heading size="subtitle" style={styles.title}>
      {t('IRFlow.TransactionDetails')}
    </Heading>
    <Touchable onPress={onShare} disabled={isLoading} style={styles.share}>
      {isLoading ? (
        <Spinner aria-hidden size="small" />
      ) : (
        <Icon of={Share2} size={18} color={AppColors.outlineBlue} />
      )}
      <AppText bold size="label" color={AppColors.outlineBlue}>
        {t(isLost ? 'PaymentFlow.TryAgain' : 'General.Share')}
      </AppText>
    </Touchable>
  </View>
)

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  title: { flex: 1 },
  share: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.s },
})
