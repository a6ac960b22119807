import { createContext, useMemo, useState, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { MessageIcon } from '../../../assets/svg/messageArt'
import { layers } from '../../theme'
import { MessagePopup } from './MessagePopup'
import type { VQButtonProps } from '../buttons/VQButton'

export type PopupMessage = {
  show?: boolean
  messageHeader?: string
  messageDescription?: string
  /** The picture; "success" when left out. */
  iconType?: MessageIcon
  hasButton?: boolean
  /** "Done" when left out. */
  buttonTitle?: string
  /** Runs before the pop-up closes. Another message that it sets takes this one's place. */
  onButtonPress?: () => void
  /** A second button that only closes. */
  hasCancel?: boolean
  /** The X does what the main button does. It always does so for "success". */
  isPressButtonOnToggle?: boolean
  isViewXButton?: boolean
  /** A third button. */
  hasCustom?: boolean
  customButtonTitle?: string
  onCustomPress?: () => void
  customButtonType?: VQButtonProps['type']
  /** Of the third button's body. */
  customeButtonTitleStyle?: StyleProp<ViewStyle>
}

const initialMessage: PopupMessage = {
  show: false,
  messageHeader: '',
  messageDescription: '',
  iconType: 'success',
  hasButton: true,
  hasCancel: false,
  isPressButtonOnToggle: true,
  isViewXButton: false,
}

export const MessageContext = createContext({
  message: initialMessage,
  setMessage: (_: PopupMessage) => {},
})

type Props = { layer?: number; children: ReactNode }

/** The message pop-up of all that it holds. Every new record replaces the one before as a whole. */
export function MessageProvider({ layer = layers.message, children }: Props) {
  const [message, setMessage] = useState(initialMessage)
  const context = useMemo(() => ({ message, setMessage }), [message])
  const { show, messageHeader, messageDescription, ...rest } = message
  return (
    <MessageContext.Provider value={context}>
      {children}
      <MessagePopup
        {...rest}
        isModalVisible={!!show}
        headerTitle={messageHeader}
        description={messageDescription}
        toggleModal={() =>
          setMessage((latest) => (latest === message ? { ...message, show: false } : latest))
        }
        layer={layer}
      />
    </MessageContext.Provider>
  )
}
