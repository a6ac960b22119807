import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import X from 'lucide/dist/esm/icons/x.mjs'
import { t } from '../../../i18n'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { AppColors } from '../../colors'
import { useScreenWidth } from '../../screen'
import { edge, layers } from '../../theme'
import { IconButton } from '../buttons/IconButton'
import { Leaving } from './Leaving'
import { Moving } from '../motion/Moving'
import { PopUpWindow } from './PopUpWindow'
import { usePresence } from './usePresence'
import { ScrollView } from '../pages/ScrollView'

export type ModalCardProps = {
  visible: boolean
  /** Hides the pop-up; also called by the back button and Escape. Without it only the content can close the pop-up. */
  onClose?: () => void
  /** Shows a close button in the upper corner at the end of the line. */
  hasCross?: boolean
  /** Called by the close button instead of `onClose`. */
  onCloseIconPress?: () => void
  /** Called by a tap on the backdrop instead of `onClose`; with null such a tap does nothing. */
  onBackdropPress?: (() => void) | null
  /** The pop-up's name for screen readers, usually its title. */
  label?: string
  /** One of `layers`. */
  layer?: number
  /** Fills the whole screen instead of showing a card. */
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
  // An even width, so that the card's edges fall between pixels and no button in it is cut.
  const width = 2 * Math.round(useScreenWidth() * 0.415)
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
            : [styles.card, { width, borderRadius: width / 10 }],
          style,
        ]}
      >
        <ScrollView
          style={full ? styles.fill : styles.shrink}
          contentContainerStyle={full ? styles.content : [styles.content, styles.inner]}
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
// A scroll view clips its content at the edges; this margin keeps the focus ring of a button whole.
const RIM = 8

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shrink: { flexGrow: 1, flexShrink: 1, margin: -RIM },
  content: { flexGrow: 1 },
  inner: { padding: RIM },
  page: { flex: 1, width: '100%', backgroundColor: AppColors.white },
  card: {
    maxHeight: '90%',
    borderCurve: 'continuous',
    paddingVertical: 30,
    paddingHorizontal: 40,
    backgroundColor: AppColors.white,
    ...edge,
  },
  close: { position: 'absolute' },
})
