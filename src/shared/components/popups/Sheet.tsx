import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import {
  PanResponder,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { t } from '../../../i18n'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { AppColors } from '../../colors'
import { ScreenHeight } from '../../screen'
import { edge, ink, layers, radius, space } from '../../theme'
import { AppText } from '../content/AppText'
import { Leaving } from './Leaving'
import { Moving } from '../motion/Moving'
import { PopUpWindow } from './PopUpWindow'
import { Touchable } from '../buttons/Touchable'
import { usePresence } from './usePresence'
import { ScrollView } from '../pages/ScrollView'

type Props = {
  visible: boolean
  /** Hides the sheet: called by the backdrop, the handle, a swipe down, the back button, Escape. */
  onClose?: () => void
  /** A heading above the content; also the sheet's name for screen readers. */
  title?: string
  /** The sheet's name for screen readers where it has no title. */
  label?: string
  /** As high as its content, up to nine tenths of the screen, unless this is given. */
  height?: DimensionValue
  /** False for content that scrolls by itself, such as a list. */
  scrolls?: boolean
  /** Stays in sight below the scrolling content. */
  footer?: ReactNode
  layer?: number
  /** Style of the content. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

// A pull this far, or this fast, closes the sheet.
const FAR = 80
const FAST = 0.3

const BELOW = { y: ScreenHeight }

export function Sheet({
  visible,
  onClose,
  title,
  label = title,
  height,
  scrolls = true,
  footer,
  layer = layers.sheet,
  style,
  children,
}: Props) {
  const { isDrawn, onArrive } = usePresence(visible)
  const { pulled, handlers } = usePullDown(onClose)
  // A link may open another page, which the sheet would cover.
  const screen = useContext(NavigationContext)
  const leave = useEffectEvent(() => visible && onClose?.())
  useEffect(() => screen?.addListener('blur', () => void leave()), [screen])
  const insets = useSafeAreaInsets()
  if (!isDrawn) return null

  return (
    <PopUpWindow
      visible={visible}
      label={label}
      layer={layer}
      onBack={onClose}
      onBackdropPress={onClose}
      place="flex-end"
    >
      <Moving
        at={visible ? { y: pulled } : BELOW}
        from={BELOW}
        duration={pulled ? 0 : 300}
        onArrive={onArrive}
        style={[styles.sheet, { height, paddingBottom: Math.max(insets.bottom, space.l) }]}
      >
        <View {...handlers} style={styles.top}>
          <Touchable label={t('General.Close')} onPress={onClose} style={styles.grip}>
            <View style={styles.handle} />
          </Touchable>
          <Leaving visible={visible}>
            {!!title && (
              <AppText size="heading" color={ink.strong} role="heading" mb={space.s}>
                {title}
              </AppText>
            )}
          </Leaving>
        </View>
        {scrolls ? (
          <ScrollView style={styles.shrink} contentContainerStyle={[styles.content, style]}>
            <Leaving visible={visible}>{children}</Leaving>
          </ScrollView>
        ) : (
          <View style={[styles.shrink, styles.content, style]}>
            <Leaving visible={visible}>{children}</Leaving>
          </View>
        )}
        {footer && <View style={styles.footer}>{footer}</View>}
      </Moving>
    </PopUpWindow>
  )
}

/** How far the sheet is pulled down. A pull that is long or fast enough closes it on release. */
function usePullDown(onClose?: () => void) {
  const [pulled, setPulled] = useState(0)
  const close = useRef(onClose)
  useEffect(() => {
    close.current = onClose
  })
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 4 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => setPulled(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        setPulled(0)
        if (dy > FAR || (dy > 0 && vy > FAST)) close.current?.()
      },
      onPanResponderTerminate: () => setPulled(0),
    }),
  )
  return { pulled, handlers: panHandlers }
}

const styles = StyleSheet.create({
  shrink: { flexGrow: 0, flexShrink: 1 },
  sheet: {
    width: '100%',
    maxHeight: '90%',
    borderTopStartRadius: radius.sheet,
    borderTopEndRadius: radius.sheet,
    backgroundColor: AppColors.white,
    ...edge,
  },
  top: { alignItems: 'center', paddingHorizontal: space.xl },
  grip: { padding: space.m },
  handle: { width: 36, height: 5, borderRadius: 3, backgroundColor: AppColors.lightGray },
  // A scroll view clips its content; the bottom padding keeps the focus ring of a last button whole.
  content: { paddingHorizontal: space.xl, paddingTop: space.s, paddingBottom: space.xs },
  footer: { paddingHorizontal: space.xl, paddingTop: space.m },
})
