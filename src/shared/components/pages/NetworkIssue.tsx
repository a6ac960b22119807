import WifiOff from 'lucide/dist/esm/icons/wifi-off.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { ScreenWidth } from '../../screen'
import { layers } from '../../theme'
import { ModalCard } from '../popups/ModalCard'
import { Notice } from './Notice'
import { VQButton } from '../buttons/VQButton'

type Props = {
  visible?: boolean
  /** Checks the connection again. */
  onRetry?: () => void
}

/** Covers the app while the phone is offline. The parent hides it once there is a connection. */
export const NetworkIssue = ({ visible = false, onRetry }: Props) => (
  <ModalCard full visible={visible} layer={layers.network} label={t('General.NetworkIssueHeader')}>
    <Notice
      art={<IconArt of={WifiOff} size={ScreenWidth / 2} />}
      heading={t('General.NetworkIssueHeader')}
      text={t('General.NetworkIssueBody')}
      fills
    >
      <VQButton type="solid" title={t('General.Retry')} onPress={onRetry} />
    </Notice>
  </ModalCard>
)
