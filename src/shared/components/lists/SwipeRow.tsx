import Ellipsis from 'lucide/dist/esm/icons/ellipsis.mjs'
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../../i18n'
import { AppColors } from '../../colors'
import { draggedSideways, ink, smooth, space } from '../../theme'
import { AppText } from '../content/AppText'
import { Icon, type Drawing } from '../content/Icon'
import { IconButton } from '../buttons/IconButton'
import { Moving } from '../motion/Moving'
import { Touchable } from '../buttons/Touchable'

export type SwipeAction = {
  icon: Drawing
  label: string
  isDangerous?: boolean
  onPress: () => void
}

type Props = {
  /** What the row is about, for screen readers. */
  label: string
  actions: SwipeAction[]
  isOpen: boolean
  /** The parent keeps at most one row open. */
  onToggle: (isOpen: boolean) => void
  onPress: () => void
  children: ReactNode
}

const WIDTH = 76

/** A row whose actions open by a swipe or by the button at its end. */
export function SwipeRow({ label, actions, isOpen, onToggle, onPress, children }: Props) {
  const width = actions.length * WIDTH
  const { pulled, handlers, unlessPulled } = usePull(onToggle)
  const way = isRTL() ? 1 : -1
  const shift = Math.min(width, Math.max(0, (isOpen ? width : 0) + pulled))
  return (
    <View style={styles.row}>
      <Moving
        {...handlers}
        at={{ x: way * shift }}
        duration={pulled ? 0 : 220}
        style={styles.front}
      >
        <Touchable
          onPress={unlessPulled(isOpen ? () => onToggle(false) : onPress)}
          style={styles.content}
        >
          {children}
        </Touchable>
        <IconButton
          of={Ellipsis}
          size={20}
          color={ink.soft}
          label={`${t('profile.title')}, ${label}`}
          aria-expanded={isOpen}
          onPress={() => onToggle(!isOpen)}
        />
      </Moving>
      {shift > 0 && (
        <View style={styles.actions}>
          {actions.map(({ icon, label: text, isDangerous, onPress: act }) => {
            const color = isDangerous ? AppColors.errorRed : AppColors.outlineBlue
            return (
              <Touchable
                key={text}
                onPress={() => {
                  onToggle(false)
                  act()
                }}
                style={styles.action}
              >
                <Icon of={icon} size={20} color={color} />
                <AppText size="small" textAlign="center" color={color}>
                  {text}
                </AppText>
              </Touchable>
            )
          })}
        </View>
      )}
    </View>
  )
}

/** Tracks how far the row is dragged towards its start. Releasing it beyond a limit opens or closes the row. */
function usePull(onToggle: (isOpen: boolean) => void) {
  const [pulled, setPulled] = useState(0)
  const wasPulled = useRef(false)
  const toggle = useRef(onToggle)
  useEffect(() => {
    toggle.current = onToggle
  })
  const [{ panHandlers }] = useState(() => {
    const towardsStart = (dx: number) => (isRTL() ? dx : -dx)
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderMove: (_, { dx }) => setPulled(towardsStart(dx)),
      onPanResponderRelease: (_, { dx }) => {
        setPulled(0)
        // The browser fires a click at the end of a mouse drag.
        wasPulled.current = true
        setTimeout(() => (wasPulled.current = false))
        if (Math.abs(dx) > WIDTH / 2) toggle.current(towardsStart(dx) > 0)
      },
      onPanResponderTerminate: () => setPulled(0),
    })
  })
  const unlessPulled = (press: () => void) => () => {
    if (!wasPulled.current) press()
  }
  return { pulled, handlers: panHandlers, unlessPulled }
}

const styles = StyleSheet.create({
  row: { marginHorizontal: space.xl, marginVertical: 5, overflow: 'hidden', ...smooth(14) },
  actions: {
    position: 'absolute',
    end: 0,
    top: 0,
    bottom: 0,
    flexDirection: 'row',
  },
  action: { width: WIDTH, alignItems: 'center', justifyContent: 'center', gap: space.xs },
  front: {
    // Covers the actions. They come after it in the document, since screen readers and Tab follow that order.
    zIndex: 1,
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    paddingEnd: space.xs,
    borderWidth: 1,
    borderColor: ink.hairline,
    backgroundColor: AppColors.white,
    ...smooth(14),
    ...draggedSideways,
  },
  content: { flex: 1, paddingStart: space.l, paddingVertical: space.s },
})
