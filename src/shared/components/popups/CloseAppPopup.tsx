import Power from 'lucide/dist/esm/icons/power.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { layers } from '../../theme'
import { ModalCard } from './ModalCard'
import { Notice } from '../pages/Notice'
import { VQButton } from '../buttons/VQButton'

type Props = {
  isModalVisible?: boolean
  /** Hides the pop-up and leaves the app open. */
  toggleModal?: () => void
  headerTitle?: string
  description?: string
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
    hasCross
    layer={layers.closeApp}
    label={headerTitle}
  >
    <Notice art={<IconArt of={Power} />} heading={headerTitle} text={description} isCard>
      <VQButton type="solid" title={t('General.yes')} onPress={onYesButtonPress} />
    </Notice>
  </ModalCard>
)
