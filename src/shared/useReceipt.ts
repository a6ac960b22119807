import { useContext } from 'react'
import { links } from '../platform/links'
import { contentAddress } from '../utils/addresses'
import { MessageContext } from './components/popups/MessageProvider'
import { fileNotOpened } from './messages'
import { useAnswer, type Source } from './useAnswer'

/**
 * A receipt that the server makes as a file. `open` shows it, or asks for it again if it was lost. Browsers open a
 * new tab only directly after a press, so the file's address is loaded beforehand.
 */
export function useReceipt<Question>(make: Source<Question, string>, question: Question) {
  const { say } = useContext(MessageContext)
  const { data, isLoading, trouble, reload } = useAnswer(make, question)
  const open = () =>
    data ? void links.open(contentAddress(data)).catch(() => say(fileNotOpened())) : void reload()
  return { isLoading, isLost: !!trouble, open }
}
