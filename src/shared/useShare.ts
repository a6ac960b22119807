import { useContext } from 'react'
import { t } from '../i18n'
import { clipboard } from '../platform/clipboard'
import { share } from '../platform/share'
import { MessageContext } from './components/popups/MessageProvider'

/** Shares a text, or copies it where there is no share dialog. */
export function useShare() {
  const { say } = useContext(MessageContext)
  return async (text: string) => {
    if (await share(text)) return
    await clipboard.copy(text).then(
      () => say({ icon: 'success', title: t('cards.toastMsg'), text }),
      () => say({ icon: 'error', text: t('General.NotCopied') }),
    )
  }
}
