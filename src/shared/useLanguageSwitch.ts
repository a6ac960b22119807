import { useContext } from 'react'
import type { Language } from '../i18n'
import { applyLanguage } from '../session/applyLanguage'
import { MessageContext } from './components/popups/MessageProvider'
import { noAnswer } from './messages'

/** Changes to a language, and tells the holder when its texts did not come. */
export function useLanguageSwitch() {
  const { say } = useContext(MessageContext)
  return (language: Language) => applyLanguage(language).catch(() => say(noAnswer()))
}
