import MailOpen from 'lucide/dist/esm/icons/mail-open.mjs'
import Trash from 'lucide/dist/esm/icons/trash.mjs'
import { View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { ListItem } from '../../shared/components/lists/ListItem'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'

type Props = {
  visible: boolean
  onClose: () => void
  /** Opened for all that are ticked, not for one row. */
  isSelecting: boolean
  hasSelected: boolean
  /** Left out where there is nothing to mark. */
  onMark?: () => void
  onDelete: () => void
}

/** What can be done with one notification or with those that are ticked. */
export function ActionsSheet({
  visible,
  onClose,
  isSelecting,
  hasSelected,
  onMark,
  onDelete,
}: Props) {
  const act = (action: () => void) => () => {
    action()
    onClose()
  }
  return (
    <Sheet visible={visible} onClose={onClose} label={t('Notification.Notification')}>
      {onMark && (
        <ListItem
          icon={MailOpen}
          title={t(isSelecting ? 'Notification.Markallasread' : 'Notification.MarkAsread')}
          onPress={act(onMark)}
          right={<View />}
        />
      )}
      <ListItem
        icon={Trash}
        title={t(
          isSelecting ? 'Notification.DeleteNotifications' : 'Notification.DeleteNotification',
        )}
        disabled={!hasSelected}
        onPress={act(onDelete)}
        right={<View />}
        style={!hasSelected && { opacity: 0.4 }}
      />
      <VQButton
        type="clear"
        title={t('General.Cancel')}
        titleStyle={{ color: AppColors.errorRed }}
        onPress={onClose}
      />
    </Sheet>
  )
}
