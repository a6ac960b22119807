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
  /** True if the actions apply to the selected rows, false for a single row. */
  isSelecting: boolean
  hasSelected: boolean
  /** Left out if there is nothing to mark as read. */
  onMark?: () => void
  onDelete: () => void
}

/** Actions for one notification or for all selected ones. */
export function ActionsSheet({
  visible,
  onClose,
  isSelecting,
  hasSelected,
  onMark,
  onDelete,
}: Props) {
  return (
    <Sheet visible={visible} onClose={onClose} label={t('Notification.Notification')}>
      {onMark && (
        <ListItem
          icon={MailOpen}
          title={t(isSelecting ? 'Notification.Markallasread' : 'Notification.MarkAsread')}
          onPress={onMark}
          right={<View />}
          disabled={!hasSelected}
        />
      )}
      <ListItem
        icon={Trash}
        title={t(
          isSelecting ? 'Notification.DeleteNotifications' : 'Notification.DeleteNotification',
        )}
        onPress={onDelete}
        right={<View />}
        disabled={!hasSelected}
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
