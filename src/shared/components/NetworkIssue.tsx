/*
 * Draws the full-page message for a lost connection, with a button that calls back to the owner.
 * It neither checks the network nor hides itself: `isModalVisible` alone decides whether it is
 * shown, and the card is given no `onClose`.
 */
import WifiOff from 'lucide/dist/esm/icons/wifi-off.mjs'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { AppColors } from '../colors'
import { ScreenWidth } from '../screen'
import { layers, space } from '../theme'
import { AppText } from './AppText'
import { ModalCard } from './ModalCard'
import { VQButton } from './VQButton'

type Props = {
  isModalVisible?: boolean
  /** Looks again whether there is a connection. */
  toggleModal?: () => void
}

/** Covers the app while the phone is offline. It leaves when its owner knows better. */
export const NetworkIssue = ({ isModalVisible = false, toggleModal }: Props) => (
  <ModalCard
    full
    visible={isModalVisible}
    layer={layers.network}
    label={t('General.NetworkIssueHeader')}
  >
    <View style={styles.page}>
      <View style={styles.picture}>
        <IconArt of={WifiOff} size={ScreenWidth / 2} />
      </View>
      <AppText fontSize={25} fontWeight="500" textAlign="center" mt={40} role="heading">
        {t('General.NetworkIssueHeader')}
      </AppText>
      <AppText caption textAlign="center" color={AppColors.textColor} lineHeight={24} mt={space.xl}>
        {t('General.NetworkIssueBody')}
      </AppText>
      <VQButton
        type="solid"
        title={t('General.Retry')}
        onPress={toggleModal}
        mainStyle={styles.retry}
      />
    </View>
  </ModalCard>
)

/**
 * `flexGrow` stretches the page, and the automatic margin of `retry` then pushes the button to its
 * bottom. The other sizes follow the screen: at a width of 400 there is 100 above, 40 below and a
 * picture of 200.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingTop: ScreenWidth / 4,
    paddingHorizontal: space.xl,
    paddingBottom: ScreenWidth / 10,
  },
  picture: { alignItems: 'center' },
  retry: { marginTop: 'auto' },
})
