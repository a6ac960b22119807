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
  /** A question: only its main button agrees; every other way of closing it declines. */
  isQuestion?: boolean
  /** The title of the button that declines. */
  leave?: string
  /** A tap on the backdrop does what the main button does. */
  isLeftBeside?: boolean
  layer?: number
}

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
  // The server may refuse a request without giving a reason.
  const reason = text || (icon === 'error' && !title ? t('General.NoReason') : undefined)
  // `onPress` may show another message, so the pop-up closes first.
  const closeThen = (follow?: () => void) => () => {
    onClose()
    follow?.()
  }
  const press = closeThen(onPress)
  const leave = icon === 'success' && !isQuestion ? press : onClose
  // A message whose button has an action can be closed only by its buttons.
  const canDismiss = hasCross || isQuestion || !(onPress || other)
  const pressBackdrop = isLeftBeside ? press : hasCross ? leave : undefined

  return (
    <ModalCard
      visible={visible}
      label={title || (typeof reason === 'string' ? reason : undefined)}
      layer={layer}
      onClose={canDismiss ? leave : pressBackdrop}
      hasCross={hasCross}
      onCloseIconPress={leave}
      onBackdropPress={pressBackdrop ?? null}
    >
      <Notice art={<Picture />} heading={title} text={reason} isCard>
        <VQButton type="solid" title={button} onPress={press} />
        {isQuestion && !hasCross && (
          <VQButton type="outline" title={leaveTitle} onPress={onClose} />
        )}
        {other && (
          <VQButton type="outline" title={other.title} onPress={closeThen(other.onPress)} />
        )}
      </Notice>
    </ModalCard>
  )
}
