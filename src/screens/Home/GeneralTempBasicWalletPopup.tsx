import Hourglass from 'lucide/dist/esm/icons/hourglass.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { Notice } from '../../shared/components/pages/Notice'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { layers } from '../../shared/theme'
import type { HomePopupProps } from './CliqPopup'

/** Tells the holder that the new wallet is still under review. */
export const GeneralTempBasicWalletPopup = ({
  visible = false,
  onClose,
}: Omit<HomePopupProps, 'navigation'>) => (
  <ModalCard
    visible={visible}
    onClose={onClose}
    hasCross
    label={t('General.PendingApproval')}
    layer={layers.sheet}
  >
    <Notice
      art={<IconArt of={Hourglass} size={120} />}
      heading={t('General.PendingApproval')}
      text={t('General.PendingApprovalMsg')}
      isCard
    >
      <VQButton type="solid" title={t('General.done')} onPress={onClose} />
    </Notice>
  </ModalCard>
)
