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
  /** Repeats all steps after a lost response, without asking for the PIN and the code again. */
  retry: () => void
}

export const openNumber = () => navigate('LoginStackScreen', { screen: 'WalletNumber' })

/** After a lost response: repeats the step with what was typed, or leads to the full sign-in. */
export const offerRetry = (say: Say, retry: () => void) =>
  say({
    ...noAnswer(),
    button: t('General.Retry'),
    onPress: retry,
    other: { title: t('Login.Login').trim(), onPress: openNumber },
  })

/**
 * Signs in after the first PIN was set. If that is refused, opens the full sign-in, where the new password
 * and PIN work already.
 */
export async function finishCredentials(
  say: Say,
  credentials: Credentials & { walletID: string },
  { signal, retry }: Options,
) {
  const startAgain = (message: PopupMessage) => {
    openNumber()
    say(message)
  }
  const onLost = () => offerRetry(say, retry)

  const registrations = await GetRegistration(credentials.walletID)
  if (signal?.aborted) return
  if (registrations.outcome === 'unknown') return onLost()
  const { requestId } = dataOf(registrations)?.[0] ?? {}
  if (!requestId) return startAgain(plainError(t('Login.RegistrationError')))

  const { outcome } = await UpdateIsSetPin(requestId)
  if (outcome === 'unknown') return onLost()
  if (outcome === 'refused') return startAgain(plainError(t('General.PleaseTryAgain')))
  return logIn(startAgain, { credentials, signal, onLost })
}
