import { useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { isMotionReduced } from '../../shared/motion'

/** Named as the phone's stack names them. */
export type CardOptions = {
  headerShown?: boolean
  gestureEnabled?: boolean
  animation?: 'fade' | 'slide_from_bottom' | 'none'
  animationDuration?: number
}

type CardProps = { isFirst: boolean; isOnTop: boolean; options: CardOptions; children: ReactNode }

const DURATION = 280
const EASE = 'cubic-bezier(0.2, 0.8, 0.2, 1)'
const hidden = {
  fade: { opacity: 0 },
  slide_from_bottom: { opacity: 0, transform: 'translateY(12%)' },
  none: {},
}

/** One screen of a stack. The ones below it keep their state, out of sight and out of reach. */
export function Card({ isFirst, isOnTop, options, children }: CardProps) {
  const ref = useRef<HTMLDivElement>(null)
  // The way in and out is settled when the card comes.
  const [{ away, duration }] = useState(() => {
    const { animation = 'slide_from_bottom', animationDuration = DURATION } = options
    const isStill = isFirst || isMotionReduced()
    return { away: hidden[animation], duration: isStill ? 0 : animationDuration }
  })
  const wasOnTop = useRef(isOnTop)

  useLayoutEffect(() => {
    wasOnTop.current = isOnTop
  }, [isOnTop])

  useLayoutEffect(() => {
    const card = ref.current
    if (!card || !duration) return
    card.animate([away, {}], { duration, easing: EASE })
    return () => {
      if (wasOnTop.current) leave(card, away, duration * 0.7)
    }
  }, [away, duration])

  // The keyboard and readers go on in the screen that came to the top.
  useLayoutEffect(() => {
    if (isOnTop && !ref.current?.contains(document.activeElement))
      ref.current?.focus({ preventScroll: true })
  }, [isOnTop])

  return (
    <div
      ref={ref}
      tabIndex={-1}
      inert={!isOnTop}
      // For readers that don't know `inert`.
      aria-hidden={!isOnTop}
      style={{
        position: 'absolute',
        inset: 0,
        display: 'flex',
        flexDirection: 'column',
        isolation: 'isolate',
        outline: 'none',
        background: 'white',
        // A covered screen stays until the one above it has arrived, with the stacks inside it.
        visibility: isOnTop ? 'inherit' : 'hidden',
        transition: isOnTop ? undefined : `visibility 0s ${duration}ms`,
      }}
    >
      {children}
    </div>
  )
}

/** React takes a closed screen away at once, so a still copy of it leaves in its place. */
function leave(card: HTMLElement, to: Keyframe, duration: number) {
  const copy = card.cloneNode(true) as HTMLElement
  copy.inert = true
  copy.ariaHidden = 'true'
  card.after(copy)
  const copies = copy.querySelectorAll('*')
  card.querySelectorAll('*').forEach(({ scrollTop }, index) => {
    if (scrollTop) copies[index]!.scrollTop = scrollTop
  })
  copy.animate([{}, to], { duration, easing: 'ease-in', fill: 'forwards' }).onfinish = () =>
    copy.remove()
}
