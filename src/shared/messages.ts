import type { MessageIcon } from '../assets/svg/messageArt'
import { t } from '../i18n'
import type { PopupMessage } from './components/popups/MessageProvider'

/**
 * What the app-wide pop-up is to tell, with a button that closes it:
 * `setMessage(messageOf('error', t('Login.InvalidData'), reply?.Msg))`.
 */
export const messageOf = (
  iconType: MessageIcon,
  messageHeader: string,
  messageDescription?: string,
): PopupMessage => ({
  show: true,
  iconType,
  messageHeader,
  // The server may refuse something without a word.
  messageDescription:
    messageDescription || (iconType === 'error' && !messageHeader ? t('General.NoReason') : ''),
  hasButton: true,
})

export const noAnswerText = () => t('General.NoAnswer')

/** What a holder reads when no answer came. */
export const noAnswer = () => messageOf('error', t('General.PleaseTryAgain'), noAnswerText())

/** The same after something that would do harm when it is done twice. */
export const maybeDone = () =>
  messageOf('error', t('General.MaybeDone'), t('General.MaybeDoneText'))

/** What a holder reads when the client itself failed. */
export const brokenStep = () =>
  messageOf('error', t('General.PleaseTryAgain'), t('General.BrokenStep'))

/** What stands over the server's reason for refusing a code. */
export const wrongOTP = () => t('profile.correctOtp')

/** An error that has no name of its own. */
export const plainError = (messageDescription: string): PopupMessage => ({
  show: true,
  iconType: 'error',
  messageHeader: t('General.Errors.error'),
  messageDescription,
})
