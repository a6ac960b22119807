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
 * Asks for the password after an absence. It covers everything, including messages that arrive meanwhile,
 * which can be read after unlocking. Only the lock's own messages are drawn above it.
 */
export function Lock({ visible, onUnlock }: Props) {
  const { hush } = useContext(MessageContext)
  const unlock = () => {
    // Signed out instead of unlocked: messages from before the lock, such as the result of a payment, must
    // not be shown to the next holder.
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
          // The page inside handles the safe area itself.
          style={{ paddingTop: 0, paddingBottom: 0 }}
        >
          <ScreenLayout>
            <DailyLoginPopup onClose={unlock} />
          </ScreenLayout>
        </ModalCard>
      </MessageProvider>
    </LoadingProvider>
  )
}
