import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import X from 'lucide/dist/esm/icons/x.mjs'
import { t } from '../../../i18n'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { AppColors } from '../../colors'
import { ScreenWidth } from '../../screen'
import { layers } from '../../theme'
import { IconButton } from '../buttons/IconButton'
import { Leaving } from './Leaving'
import { Moving } from '../motion/Moving'
import { PopUpWindow } from './PopUpWindow'
import { usePresence } from './usePresence'

export type ModalCardProps = {
  visible: boolean
  /** Hides the pop-up; also for the back button and Escape. Without it only the content closes. */
  onClose?: () => void
  /** Puts a cross in the upper corner where lines end. */
  hasCross?: boolean
  /** Taken by the cross in place of `onClose`. */
  onCloseIconPress?: () => void
  /** Taken by a tap beside the card in place of `onClose`; null lets such a tap do nothing. */
  onBackdropPress?: (() => void) | null
  /** What a screen reader calls the pop-up, as a rule its title. */
  label?: string
  /** One of `layers`. */
  layer?: number
  /** A page over the whole screen in place of a card. */
  full?: boolean
  /** Style of the card. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function ModalCard({
  visible,
  onClose,
  hasCross,
  onCloseIconPress = onClose,
  onBackdropPress = onClose,
  label,
  layer = layers.message,
  full,
  style,
  children,
}: ModalCardProps) {
  const { isDrawn, onArrive } = usePresence(visible)
  const insets = useSafeAreaInsets()
  if (!isDrawn) return null

  return (
    <PopUpWindow
      visible={visible}
      label={label}
      layer={layer}
      onBack={onClose}
      onBackdropPress={onBackdropPress ?? undefined}
      place="center"
    >
      <Moving
        at={visible ? {} : AWAY}
        from={AWAY}
        duration={visible ? 220 : 150}
        onArrive={onArrive}
        style={[
          full
            ? [styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]
            : styles.card,
          style,
        ]}
      >
        <ScrollView
          style={full ? styles.fill : styles.shrink}
          contentContainerStyle={full ? styles.content : [styles.content, styles.inner]}
          keyboardShouldPersistTaps="handled"
          bounces={false}
        >
          <Leaving visible={visible}>{children}</Leaving>
        </ScrollView>
        {hasCross && (
          <IconButton
            of={X}
            label={t('General.Close')}
            onPress={onCloseIconPress}
            style={[styles.close, { top: full ? insets.top + 12 : 12, end: 12 }]}
          />
        )}
      </Moving>
    </PopUpWindow>
  )
}

const AWAY = { opacity: 0, scale: 0.96 }
// Even, so that the card's edges lie between pixels and no button in it is cut.
const WIDTH = 2 * Math.round(ScreenWidth * 0.415)
// What scrolls is cut at its edges; the sign of the focus around a button needs some room there.
const RIM = 8

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shrink: { flexGrow: 0, flexShrink: 1, margin: -RIM },
  content: { flexGrow: 1 },
  inner: { padding: RIM },
  page: { flex: 1, width: '100%', backgroundColor: AppColors.white },
  card: {
    width: WIDTH,
    maxHeight: '90%',
    borderRadius: WIDTH / 10,
    borderCurve: 'continuous',
    paddingVertical: 30,
    paddingHorizontal: 40,
    backgroundColor: AppColors.white,
  },
  close: { position: 'absolute' },
})
