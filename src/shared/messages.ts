import { localized, t } from '../i18n'
import type { PopupMessage } from './components/MessageProvider'

/** What a holder reads when no answer came. */
export const noAnswer = (): PopupMessage => ({
  show: true,
  iconType: 'error',
  messageHeader: t('profile.PleaseTryAgain'),
  messageDescription: localized({
    english: 'No answer came. Please check your connection.',
    arabic: 'لم يصل أي رد. يرجى التحقق من اتصالك بالإنترنت.',
  }),
  hasButton: true,
})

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
