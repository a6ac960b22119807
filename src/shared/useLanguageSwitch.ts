import { useContext } from 'react'
import { languageDetector, t, type Language } from '../i18n'
import { app } from '../platform/app'
import { applyLanguage } from '../session/applyLanguage'
import { LoadFailure } from '../utils/loadLater'
import { LoadingContext } from './components/motion/LoadingProvider'
import { MessageContext } from './components/popups/MessageProvider'
import { noAnswer } from './messages'

/** Switches the language, and shows a message if its texts can't be loaded. */
export function useLanguageSwitch() {
  const { say, confirm } = useContext(MessageContext)
  const { startWaiting } = useContext(LoadingContext)
  return async (language: Language) => {
    const stopWaiting = startWaiting()
    try {
      await applyLanguage(language)
    } catch (failure) {
      if (!(failure instanceof LoadFailure && failure.isOutdated)) return say(noAnswer())
      confirm({
        icon: 'error',
        title: t('General.ForceUpdateTitle'),
        text: t('General.UpdateStartsAgain'),
        button: t('General.Update'),
        // The new version starts in the chosen language.
        onPress: () => void languageDetector.cacheUserLanguage(language).then(app.restart),
      })
    } finally {
      stopWaiting()
    }
  }
}
