import Download from 'lucide/dist/esm/icons/download.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { setUpdateLaterDate } from '../../services/core/deviceStorage'
import { openAppStore } from '../../services/openAppStore'
import { AppText } from '../../shared/components/content/AppText'
import { Box } from '../../shared/components/content/Box'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { VQButton } from '../../shared/components/buttons/VQButton'

type Props = { visible: boolean; onClose?: () => void; isForceUpdate?: boolean }

/** Offers a newer version. "Later" hides the offer for a week. */
export function OptionalUpdateModal({ visible, onClose, isForceUpdate = false }: Props) {
  const title = t(isForceUpdate ? 'General.ForceUpdateTitle' : 'General.OptinalUpdateTitle')
  const handleUpdateLater = async () => {
    await setUpdateLaterDate(new Date(Date.now()).toISOString()).catch(() => {})
    onClose?.()
  }
  return (
    <ModalCard
      visible={visible}
      label={title}
      onClose={isForceUpdate ? undefined : () => void handleUpdateLater()}
      onBackdropPress={null}
    >
      <Box alignItems="center" mb={15}>
        <IconArt of={Download} size={120} />
      </Box>
      <AppText bold size="body" textAlign="center" role="heading">
        {title}
      </AppText>
      <AppText textAlign="center" mv={15}>
        {t(isForceUpdate ? 'General.ForceUpdateDesc' : 'General.OptinalUpdateDesc')}
      </AppText>
      <VQButton type="solid" title={t('General.Update')} onPress={() => void openAppStore()} />
      {!isForceUpdate && (
        <VQButton
          type="outline"
          title={t('General.UpdateLater')}
          onPress={() => void handleUpdateLater()}
          mainStyle={{ marginTop: 10 }}
        />
      )}
    </ModalCard>
  )
}
