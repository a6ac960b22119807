import { useContext } from 'react'
import type { Language } from '../i18n'
import { applyLanguage } from '../session/applyLanguage'
import { MessageContext } from './components/popups/MessageProvider'
import { noAnswer } from './messages'

/** Switches the language, and shows a message if its texts can't be loaded. */
export function useLanguageSwitch() {
  const { say } = useContext(MessageContext)
  return (language: Language) => applyLanguage(language).catch(() => say(noAnswer()))
}
