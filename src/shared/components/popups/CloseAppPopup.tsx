import Power from 'lucide/dist/esm/icons/power.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { layers } from '../../theme'
import { ModalCard } from './ModalCard'
import { Notice } from '../pages/Notice'
import { VQButton } from '../buttons/VQButton'

type Props = {
  visible?: boolean
  /** Hides the pop-up and leaves the app open. */
  onClose?: () => void
  headerTitle?: string
  description?: string
  onYesButtonPress?: () => void
}

/** Asks before the app closes. */
export const CloseAppPopup = ({
  visible = false,
  onClose,
  headerTitle = '',
  description = '',
  onYesButtonPress = onClose,
}: Props) => (
  <ModalCard
    visible={visible}
    onClose={onClose}
    hasCross
    layer={layers.closeApp}
    label={headerTitle}
  >
    <Notice art={<IconArt of={Power} />} heading={headerTitle} text={description} isCard>
      <VQButton type="solid" title={t('General.yes')} onPress={onYesButtonPress} />
    </Notice>
  </ModalCard>
)
