import { t } from '../i18n'
import type { NoData } from '../services/core/answer'
import type { PopupMessage } from './components/popups/MessageProvider'

export const noAnswerText = () => t('General.NoAnswer')

/** The text for a request without data: the server's reason, or that no answer came. */
export const reasonOf = (trouble?: NoData) =>
  trouble?.outcome === 'refused' ? trouble.message || t('General.NoReason') : noAnswerText()

/** The message when no answer came. */
export const noAnswer = (): PopupMessage => ({
  icon: 'error',
  title: t('General.PleaseTryAgain'),
  text: noAnswerText(),
})

/** The message when the phone or the browser didn't open a file. Some browsers inside other apps never do. */
export const fileNotOpened = (): PopupMessage => ({
  icon: 'error',
  title: t('General.PleaseTryAgain'),
  text: t('General.FileNotOpened'),
})

/**
 * The message when a change got no answer and may have been made: repeating it could do harm. `advice`
 * is for changes that no page shows.
 */
export const maybeDone = (advice = t('General.MaybeDoneText')): PopupMessage => ({
  icon: 'error',
  title: t('General.MaybeDone'),
  text: advice,
})

/** The message for an error in the client itself. */
export const brokenStep = (): PopupMessage => ({
  icon: 'error',
  title: t('General.PleaseTryAgain'),
  text: t('General.BrokenStep'),
})

/** The title above the server's reason for refusing a code. */
export const wrongOTP = () => t('profile.correctOtp')

/** An error with the general title. */
export const plainError = (text: string): PopupMessage => ({
  icon: 'error',
  title: t('General.Errors.error'),
  text,
})
