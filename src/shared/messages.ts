import { localized, t } from '../i18n'
import type { PopupMessage } from './components/MessageProvider'

/**
 * What the app-wide pop-up is to tell, with a button that closes it:
 * `setMessage(messageOf('error', t('Login.InvalidData'), reply?.Msg))`.
 */
export const messageOf = (
  iconType: string,
  messageHeader: string,
  messageDescription?: string,
): PopupMessage => ({ show: true, iconType, messageHeader, messageDescription, hasButton: true })

export const noAnswerText = () =>
  localized({
    english: 'No answer came. Please check your connection.',
    arabic: 'لم يصل أي رد. يرجى التحقق من اتصالك بالإنترنت.',
  })

/** What a holder reads when no answer came. */
export const noAnswer = () => messageOf('error', t('profile.PleaseTryAgain'), noAnswerText())

/** What a holder reads when the client itself failed. */
export const brokenStep = () =>
  messageOf(
    'error',
    t('profile.PleaseTryAgain'),
    localized({
      english: 'Something went wrong in the app. Please try again.',
      arabic: 'حدث خطأ في التطبيق. يرجى المحاولة مرة أخرى.',
    }),
  )

/** What stands over the server's reason for refusing a code. */
export const wrongOTP = () =>
  localized({ english: 'Please enter correct OTP', arabic: 'يرجى إدخال الرمز الصحيح' })

/** An error that has no name of its own. */
export const plainError = (messageDescription: string): PopupMessage => ({
  show: true,
  iconType: 'error',
  messageHeader: localized({ english: 'error', arabic: 'خطأ' }),
  messageDescription,
})
