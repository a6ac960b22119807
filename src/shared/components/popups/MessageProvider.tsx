import { createContext, useMemo, useState, type ReactNode } from 'react'
import type { MessageIcon } from '../../../assets/svg/messageArt'
import { layers } from '../../theme'
import { MessagePopup } from './MessagePopup'

export type PopupMessage = {
  icon: MessageIcon
  title?: string
  text?: ReactNode
  /** The title of the button; "Done" by default. */
  button?: string
  /** Called by the button. A message that it shows replaces this one. */
  onPress?: () => void
  /** A second button below the first. */
  other?: { title: string; onPress?: () => void }
  /**
   * Shows a close button too, and a tap beside the message does the same. On a success message that is what the
   * main button does; others only close.
   */
  hasCross?: boolean
}

/** A question: its main button agrees. A second button, or the close button if there is one, declines. */
export type Question = PopupMessage & {
  onPress: () => void
  /** The title of the button that declines; "Cancel" by default. */
  leave?: string
}

/** Tells the holder something: `say({ icon: 'error', title: t('Login.WrongCode') })`. */
export type Say = (message: PopupMessage) => void

type Shown = PopupMessage & { isQuestion?: boolean; leave?: string; isOpen: boolean }

export const MessageContext = createContext({
  say: (() => {}) as Say,
  /** Asks first: `confirm({ icon: 'error', text, button: t('profile.Yes'), onPress: remove })`. */
  confirm: (_: Question) => {},
  /** Closes any open message. */
  hush: () => {},
  /** Closes a question, because its page was left. Messages stay until they are read. */
  dropQuestion: () => {},
  isOpen: false,
})

type Props = { layer?: number; children: ReactNode }

/** Provides the message pop-up to all screens inside. Only the newest message is shown. */
export function MessageProvider({ layer = layers.message, children }: Props) {
  const [{ isOpen, ...message }, show] = useState<Shown>({ icon: 'success', isOpen: false })
  const tools = useMemo(
    () => ({
      say: ((said) => show({ ...said, isOpen: true })) as Say,
      confirm: (question: Question) => show({ ...question, isQuestion: true, isOpen: true }),
      hush: () => show((now) => ({ ...now, isOpen: false })),
      dropQuestion: () => show((now) => ({ ...now, isOpen: now.isOpen && !now.isQuestion })),
    }),
    [],
  )
  const context = useMemo(() => ({ ...tools, isOpen }), [tools, isOpen])

  return (
    <MessageContext.Provider value={context}>
      {children}
      <MessagePopup {...message} visible={isOpen} onClose={tools.hush} layer={layer} />
    </MessageContext.Provider>
  )
}
