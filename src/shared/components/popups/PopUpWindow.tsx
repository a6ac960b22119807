import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Overlay } from '../../../platform/overlay'
import { AboveKeyboard } from '../pages/AboveKeyboard'
import { Directed } from '../pages/Directed'
import { Guard } from '../pages/Guard'
import { Moving } from '../motion/Moving'

type Props = {
  visible: boolean
  label?: string
  layer: number
  /** The back button or Escape was pressed. */
  onBack?: () => void
  /** The dimmed screen was tapped. Keyboard and screen reader users close the pop-up by its own controls. */
  onBackdropPress?: () => void
  /** The vertical position of the content. */
  place: 'center' | 'flex-end'
  children: ReactNode
}

const UNSEEN = { opacity: 0 }

/** The window of cards and sheets: above a dimmed backdrop, and resized when the keyboard opens. */
export const PopUpWindow = ({
  visible,
  label,
  layer,
  onBack,
  onBackdropPress,
  place,
  children,
}: Props) => (
  // If the content fails to render, nothing is shown. The next opening tries again.
  <Guard of={visible}>
    <Overlay label={label} layer={layer} active={visible} onBack={() => onBack?.()}>
      <Directed style={styles.fill}>
        <Moving
          at={visible ? {} : UNSEEN}
          from={UNSEEN}
          duration={200}
          style={StyleSheet.absoluteFill}
        >
          <Pressable
            accessible={false}
            aria-hidden
            tabIndex={-1}
            onPress={onBackdropPress}
            style={[styles.fill, styles.dim]}
          />
        </Moving>
        <AboveKeyboard style={[styles.window, { justifyContent: place }]} pointerEvents="box-none">
          {children}
        </AboveKeyboard>
      </Directed>
    </Overlay>
  </Guard>
)

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dim: { backgroundColor: 'rgba(8, 30, 66, 0.4)' },
  window: { alignItems: 'center' },
})
