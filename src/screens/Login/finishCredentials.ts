import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { dataOf } from '../../services/core/answer'
import type { Credentials } from '../../services/core/tokens'
import { GetRegistration, UpdateIsSetPin } from '../../services/loginServices'
import { logIn } from '../../session/logIn'
import type { PopupMessage, Say } from '../../shared/components/popups/MessageProvider'
import { noAnswer, plainError } from '../../shared/messages'

type Options = {
  signal?: AbortSignal
  /** Does all of it again: after a lost answer neither the PIN nor its code has to be typed anew. */
  retry: () => void
}

/**
 * Signs in the holder of a wallet that has just got its first PIN. Where that is refused, the number leads
 * on: the server knows the password and the PIN by now.
 */
export async function finishCredentials(
  say: Say,
  credentials: Credentials & { walletID: string },
  { signal, retry }: Options,
) {
  const openNumber = () => navigate('LoginStackScreen', { screen: 'WalletNumber' })
  const startAgain = (message: PopupMessage) => {
    openNumber()
    say(message)
  }
  const offerRetry = () =>
    say({
      ...noAnswer(),
      button: t('General.Retry'),
      onPress: retry,
      other: { title: t('Login.Login').trim(), onPress: openNumber },
    })

  const registrations = await GetRegistration(credentials.walletID)
  if (signal?.aborted) return
  if (registrations.outcome === 'unknown') return offerRetry()
  const { requestId } = dataOf(registrations)?.[0] ?? {}
  if (!requestId) return startAgain(plainError(t('Login.RegistrationError')))

  const { outcome } = await UpdateIsSetPin(requestId)
  if (outcome === 'unknown') return offerRetry()
  if (outcome === 'refused') return startAgain(plainError(t('General.PleaseTryAgain')))
  return logIn(startAgain, { credentials, signal, onLost: offerRetry })
}
