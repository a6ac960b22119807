import Info from 'lucide/dist/esm/icons/info.mjs'
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRTL } from '../../../i18n'
import { AppColors } from '../../colors'
import { scale } from '../../screen'
import type { TextSize } from '../../textSizes'
import { space } from '../../theme'
import { Announced } from '../content/Announced'
import { AppText } from '../content/AppText'
import { Icon } from '../content/Icon'
import { Moving } from '../motion/Moving'

export type ToastHandle = {
  /** "success" is green, "error" red, all others are blue. */
  show(text: string, type?: string): void
  /** Hides the toast at once instead of after its time, then calls `then`. */
  hide(then?: () => void): void
}

type Props = {
  ref: Ref<ToastHandle>
  /** The duration of each of the four animations: drop in, unroll, roll up, leave. */
  duration?: number
  /** Called once the toast is gone, for actions that must wait until the message was read. */
  onHide?: () => void
}

type Shown = { text: string; type?: string; duration: number; round: number; isLeaving?: boolean }

const looks: Record<string, { color: string; size: TextSize }> = {
  success: { color: 'rgba(14, 205, 158, 1)', size: 'text' },
  error: { color: '#f00a1d', size: 'tiny' },
}
const otherLook = { color: '#0077ed', size: 'text' } as const

const STAY = 2000
const ABOVE = { opacity: 0, y: -80 }

/** Shows short messages just above its parent view. */
export function Toast({ ref, duration = 400, onHide }: Props) {
  const [toast, setToast] = useState<Shown | null>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const timeToLeave = useRef(0)
  const gone = useRef(onHide)
  useEffect(() => void (gone.current = onHide))
  useEffect(() => () => clearTimeout(timer.current), [])

  useImperativeHandle(ref, () => {
    const after = (ms: number, run: () => void) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(run, ms)
    }
    const hide = (then?: () => void) => {
      setToast((shown) => shown && { ...shown, isLeaving: true })
      after(timeToLeave.current, () => {
        timeToLeave.current = 0
        setToast(null)
        if (then) after(100, then)
        gone.current?.()
      })
    }
    return {
      show(text, type) {
        if (!text) return
        timeToLeave.current = 2 * duration
        setToast((shown) => ({ text, type, duration, round: (shown?.round ?? 0) + 1 }))
        after(STAY, hide)
      },
      hide,
    }
  }, [duration])

  return (
    <Announced text={toast?.text ?? ''} pointerEvents="none" style={styles.place}>
      {toast && <Message key={toast.round} {...toast} />}
    </Announced>
  )
}

/** The toast drops in as an icon, then unrolls to both sides. It leaves in reverse order. */
function Message({ text, type = '', duration, isLeaving }: Shown) {
  const [width, setWidth] = useState(0)
  const { color, size } = looks[type] ?? otherLook
  const content = (
    <View
      style={[styles.strip, { backgroundColor: color }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Icon of={Info} size={ICON} color={AppColors.white} />
      <AppText size={size} color={AppColors.white} textAlign="center" style={styles.text}>
        {text}
      </AppText>
    </View>
  )
  // The toast stays invisible until its width is measured.
  if (!width) return <View style={styles.unseen}>{content}</View>

  const hidden = (isRTL() ? -1 : 1) * (width - ICON - 2 * space.s)
  const rolled = { x: hidden }
  // `styles.window` clips the strip. It moves half as far, so that the visible part stays centred.
  const aside = { x: -hidden / 2 }
  const roll = { duration, delay: isLeaving ? 0 : duration }
  return (
    <Moving
      at={isLeaving ? ABOVE : {}}
      from={ABOVE}
      duration={duration}
      delay={isLeaving ? duration : 0}
    >
      <Moving at={isLeaving ? aside : {}} from={aside} {...roll} style={styles.window}>
        <Moving at={isLeaving ? rolled : {}} from={rolled} {...roll}>
          {content}
        </Moving>
      </Moving>
    </Moving>
  )
}

const ICON = 20

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: '100%',
    start: 0,
    end: 0,
    alignItems: 'center',
    paddingBottom: space.l,
    zIndex: 100,
  },
  unseen: { opacity: 0 },
  window: { overflow: 'hidden', borderRadius: 10 },
  strip: {
    minHeight: scale(40),
    maxWidth: scale(300),
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.s,
    borderRadius: 10,
  },
  text: { flexShrink: 1 },
})
