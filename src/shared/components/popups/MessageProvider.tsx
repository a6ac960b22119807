import { createContext, useMemo, useState, type ReactNode } from 'react'
import type { MessageIcon } from '../../../assets/svg/messageArt'
import { layers } from '../../theme'
import { MessagePopup } from './MessagePopup'

export type PopupMessage = {
  icon: MessageIcon
  title?: string
  text?: ReactNode
  /** What its button says; "Done" when left out. */
  button?: string
  /** What the button leads to. Another message that is said there takes this one's place. */
  onPress?: () => void
  /** A second way on, beneath the button. */
  other?: { title: string; onPress?: () => void }
  /** Shows a cross too. It leads on from a success as the button does, and only closes the others. */
  hasCross?: boolean
}

/** Its button agrees. Another one closes it, or the cross if it has one. */
export type Question = PopupMessage & {
  onPress: () => void
  /** What the other one says; "Cancel" when left out. */
  leave?: string
}

/** Tells the holder something: `say({ icon: 'error', title: t('Login.WrongCode') })`. */
export type Say = (message: PopupMessage) => void

type Shown = PopupMessage & { isQuestion?: boolean; leave?: string; isOpen: boolean }

export const MessageContext = createContext({
  say: (() => {}) as Say,
  /** Asks first: `confirm({ icon: 'error', text, button: t('profile.Yes'), onPress: remove })`. */
  confirm: (_: Question) => {},
  /** Takes away whatever is said. */
  hush: () => {},
  /** Takes away a question, whose page is left. What was said stays until it is read. */
  dropQuestion: () => {},
  isOpen: false,
})

type Props = { layer?: number; children: ReactNode }

/** The message pop-up of all that it holds. It shows one message: the newest. */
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
