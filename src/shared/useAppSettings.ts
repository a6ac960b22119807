import { useContext } from 'react'
import { t } from '../i18n'
import { permissions } from '../platform/permissions'
import { MessageContext } from './components/popups/MessageProvider'

/** Opens the app's permission settings. In a browser, which can't open them, a message says where they are. */
export function useAppSettings() {
  const { say } = useContext(MessageContext)
  return async () => {
    const isOpen = await permissions.openSettings().catch(() => true)
    if (!isOpen)
      say({
        icon: 'setting',
        title: t('General.Permissions.AppSettings'),
        text: t('General.Permissions.InBrowser'),
      })
  }
}
