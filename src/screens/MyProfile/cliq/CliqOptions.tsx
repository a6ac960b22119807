import BellRing from 'lucide/dist/esm/icons/bell-ring.mjs'
import Pencil from 'lucide/dist/esm/icons/pencil.mjs'
import Trash from 'lucide/dist/esm/icons/trash.mjs'
import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import type { WalletAlias } from '../../../services/aliases'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { ListItem } from '../../../shared/components/lists/ListItem'
import { Sheet } from '../../../shared/components/popups/Sheet'

type Props = {
  /** The pressed alias. While undefined, the sheet is closed. */
  data?: WalletAlias
  onClose: () => void
  navigation: Navigation
}

/** Menu to change or delete an alias, or to make it the default one. */
export function CliqOptions({ data, onClose, navigation }: Props) {
  const to = (route: 'ChangeAliasOTP' | 'DefaultNotification' | 'TerminateOTP') => () => {
    if (!data) return
    onClose()
    navigation.navigate(route, { data })
  }
  return (
    <Sheet
      visible={!!data}
      onClose={onClose}
      title={t('profile.SelectAction')}
      footer={<VQButton type="outline" title={t('CreditCards.Cancel')} onPress={onClose} />}
    >
      {data?.AliasType === 'Alias' && (
        <ListItem icon={Pencil} title={t('profile.Edit')} onPress={to('ChangeAliasOTP')} />
      )}
      <ListItem
        icon={BellRing}
        title={t('profile.defaultSms')}
        onPress={to('DefaultNotification')}
      />
      {data?.IsDefault !== 'Yes' && (
        <ListItem icon={Trash} title={t('profile.deleteAlias')} onPress={to('TerminateOTP')} />
      )}
    </Sheet>
  )
}
