/*
 * A card with an icon, two texts and a Yes button, whose visibility the owner keeps. Closing the
 * card calls `toggleModal`, and Yes calls `onYesButtonPress`; nothing in here ends the app itself.
 */
import Power from 'lucide/dist/esm/icons/power.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { layers } from '../theme'
import { AppText } from './AppText'
import { Box } from './Box'
import { ModalCard } from './ModalCard'
import { VQButton } from './VQButton'

type Props = {
  isModalVisible?: boolean
  /** Hides the pop-up and leaves the app open. */
  toggleModal?: () => void
  headerTitle?: string
  description?: string
  /**
   * When left out, Yes does the same as closing the card, so an owner that wants the app to end
   * must pass it.
   */
  onYesButtonPress?: () => void
}

/** Asks before the app closes. */
export const CloseAppPopup = ({
  isModalVisible = false,
  toggleModal,
  headerTitle = '',
  description = '',
  onYesButtonPress = toggleModal,
}: Props) => (
  <ModalCard
    visible={isModalVisible}
    onClose={toggleModal}
    closeIcon="left"
    layer={layers.closeApp}
    label={headerTitle}
  >
    <Box alignItems="center" mv={10}>
      <IconArt of={Power} />
    </Box>
    <AppText caption fontWeight="700" textAlign="center" role="heading" mt={15}>
      {headerTitle}
    </AppText>
    <AppText fontSize={14} lineHeight={21} textAlign="center" mt={15} mb={24}>
      {description}
    </AppText>
    <VQButton type="solid" title={t('General.yes')} onPress={onYesButtonPress} />
  </ModalCard>
)
