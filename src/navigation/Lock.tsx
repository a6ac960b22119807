import { useContext } from 'react'
import { t } from '../i18n'
import { LoadingProvider } from '../shared/components/motion/LoadingProvider'
import { MessageContext, MessageProvider } from '../shared/components/popups/MessageProvider'
import { ModalCard } from '../shared/components/popups/ModalCard'
import { layers } from '../shared/theme'
import { holderNow } from '../store/store'
import { loadMain } from './flow'
import { lazyScreen } from './lazyScreen'
import { ScreenLayout } from './ScreenLayout'

const DailyLoginPopup = lazyScreen(async () => ({ default: (await loadMain()).DailyLoginPopup }))

type Props = { visible: boolean; onUnlock: () => void }

/**
 * Asks a holder who was away for the password. It covers all that the client shows, also what comes
 * meanwhile: that is there once the lock has gone. Only its own messages lie over it.
 */
export function Lock({ visible, onUnlock }: Props) {
  const { hush } = useContext(MessageContext)
  const unlock = () => {
    // A message from before the lock, such as the result of a payment, is for that holder alone.
    if (!holderNow().isLoggedIn) hush()
    onUnlock()
  }
  return (
    <LoadingProvider layer={layers.loadingOfLock}>
      <MessageProvider layer={layers.messageOfLock}>
        <ModalCard
          full
          visible={visible}
          layer={layers.lock}
          label={t('Login.Login').trim()}
          // Its page reaches under the status bar by itself.
          style={{ paddingTop: 0, paddingBottom: 0 }}
        >
          <ScreenLayout>
            <DailyLoginPopup toggleModal={unlock} />
          </ScreenLayout>
        </ModalCard>
      </MessageProvider>
    </LoadingProvider>
  )
}
