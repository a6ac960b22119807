import { messageArt } from '../../../assets/svg/messageArt'
import { t } from '../../../i18n'
import { layers } from '../../theme'
import { VQButton } from '../buttons/VQButton'
import { Notice } from '../pages/Notice'
import type { PopupMessage } from './MessageProvider'
import { ModalCard } from './ModalCard'

export type MessagePopupProps = PopupMessage & {
  visible: boolean
  /** Hides the pop-up. */
  onClose: () => void
  /** Leaving it doesn't agree. */
  isQuestion?: boolean
  /** What the button says that doesn't agree. */
  leave?: string
  /** A tap beside it does what its button does. */
  isLeftBeside?: boolean
  layer?: number
}

/** Draws what is said or asked. */
export function MessagePopup({
  visible,
  onClose,
  icon,
  title,
  text,
  button = t('General.done'),
  onPress,
  other,
  hasCross,
  isQuestion,
  leave: leaveTitle = t('General.Cancel'),
  isLeftBeside,
  layer = layers.sheet,
}: MessagePopupProps) {
  const Picture = messageArt[icon]
  // The server may refuse something without a word.
  const reason = text || (icon === 'error' && !title ? t('General.NoReason') : undefined)
  // What follows may say something else: it comes after the closing.
  const leadingTo = (follow?: () => void) => () => {
    onClose()
    follow?.()
  }
  const press = leadingTo(onPress)
  const leave = icon === 'success' && !isQuestion ? press : onClose
  // A message that leads on is left by its buttons.
  const isLeftAnyhow = hasCross || isQuestion || !(onPress || other)
  const pressBeside = isLeftBeside ? press : undefined

  return (
    <ModalCard
      visible={visible}
      label={title || (typeof reason === 'string' ? reason : undefined)}
      layer={layer}
      onClose={isLeftAnyhow ? leave : pressBeside}
      hasCross={hasCross}
      onCloseIconPress={leave}
      onBackdropPress={pressBeside ?? null}
    >
      <Notice art={<Picture />} heading={title} text={reason} isCard>
        <VQButton type="solid" title={button} onPress={press} />
        {isQuestion && !hasCross && (
          <VQButton type="outline" title={leaveTitle} onPress={onClose} />
        )}
        {other && (
          <VQButton type="outline" title={other.title} onPress={leadingTo(other.onPress)} />
        )}
      </Notice>
    </ModalCard>
  )
}
