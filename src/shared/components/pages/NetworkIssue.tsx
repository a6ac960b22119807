import WifiOff from 'lucide/dist/esm/icons/wifi-off.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { ScreenWidth } from '../../screen'
import { layers } from '../../theme'
import { ModalCard } from '../popups/ModalCard'
import { Notice } from './Notice'
import { VQButton } from '../buttons/VQButton'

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
    <Notice
      art={<IconArt of={WifiOff} size={ScreenWidth / 2} />}
      heading={t('General.NetworkIssueHeader')}
      text={t('General.NetworkIssueBody')}
      fills
    >
      <VQButton type="solid" title={t('General.Retry')} onPress={toggleModal} />
    </Notice>
  </ModalCard>
)
