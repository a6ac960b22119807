import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { dataOf } from '../../services/core/answer'
import type { Credentials } from '../../services/core/tokens'
import { GetRegistration, UpdateIsSetPin } from '../../services/loginServices'
import { logIn } from '../../session/logIn'
import type { PopupMessage, Say } from '../../shared/components/popups/MessageProvider'
import { noAnswer, plainError } from '../../shared/messages'

/**
 * Signs in the holder of a wallet that has just got its first PIN. Where that fails, the number leads
 * on: the server knows the password and the PIN by now.
 */
export async function finishCredentials(
  say: Say,
  credentials: Credentials & { walletID: string },
  signal?: AbortSignal,
) {
  const startAgain = (message: PopupMessage) => {
    navigate('LoginStackScreen', { screen: 'WalletNumber' })
    say(message)
  }
  const registrations = await GetRegistration(credentials.walletID)
  if (signal?.aborted) return
  if (registrations.outcome === 'unknown') return startAgain(noAnswer())
  const { requestId } = dataOf(registrations)?.[0] ?? {}
  if (!requestId) return startAgain(plainError(t('Login.RegistrationError')))

  const { outcome } = await UpdateIsSetPin(requestId)
  if (outcome === 'unknown') return startAgain(noAnswer())
  if (outcome === 'refused') return startAgain(plainError(t('General.PleaseTryAgain')))
  return logIn(startAgain, { credentials, signal })
}
