import { t } from '../i18n'
import type { NoData } from '../services/core/answer'
import type { PopupMessage } from './components/popups/MessageProvider'

export const noAnswerText = () => t('General.NoAnswer')

/** Why the server gave nothing. */
export const reasonOf = (trouble?: NoData) =>
  trouble?.outcome === 'refused' ? trouble.message || t('General.NoReason') : noAnswerText()

/** What a holder reads when no answer came. */
export const noAnswer = (): PopupMessage => ({
  icon: 'error',
  title: t('General.PleaseTryAgain'),
  text: noAnswerText(),
})

/** The same after something that would do harm when it is done twice. */
export const maybeDone = (): PopupMessage => ({
  icon: 'error',
  title: t('General.MaybeDone'),
  text: t('General.MaybeDoneText'),
})

/** What a holder reads when the client itself failed. */
export const brokenStep = (): PopupMessage => ({
  icon: 'error',
  title: t('General.PleaseTryAgain'),
  text: t('General.BrokenStep'),
})

/** What stands over the server's reason for refusing a code. */
export const wrongOTP = () => t('profile.correctOtp')

/** An error that has no name of its own. */
export const plainError = (text: string): PopupMessage => ({
  icon: 'error',
  title: t('General.Errors.error'),
  text,
})
