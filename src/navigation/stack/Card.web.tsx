import { useEffect, useEffectEvent, useLayoutEffect, useRef, type ReactNode } from 'react'
import { isMotionReduced } from '../../shared/motion'

/** Named as the phone's stack names them. */
export type CardOptions = {
  headerShown?: boolean
  gestureEnabled?: boolean
  animation?: 'fade' | 'slide_from_bottom' | 'none'
  animationDuration?: number
}

type CardProps = { isFirst: boolean; isOnTop: boolean; options: CardOptions; children: ReactNode }

const hidden = {
  fade: { opacity: 0 },
  slide_from_bottom: { opacity: 0, transform: 'translateY(12%)' },
  none: {},
}

/** One screen of a stack. The ones below it keep their state. */
export function Card({ isFirst, isOnTop, options, children }: CardProps) {
  const card = useRef<HTMLDivElement>(null)
  const page = useRef<HTMLDivElement>(null)
  const hasCome = useRef(false)

  const come = useEffectEvent(() => {
    const isBack = hasCome.current
    hasCome.current = true
    if (isMotionReduced() || (isFirst && !isBack)) return
    const { animation = 'slide_from_bottom', animationDuration = 280 } = options
    // On the way back the screen does not move in again.
    card.current!.animate([hidden[isBack ? 'fade' : animation], {}], {
      duration: isBack ? 150 : animationDuration,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    })
  })

  // What leaves the document forgets how far it was scrolled. It is noted on the way, since asking for
  // it at the end would hold up the next screen.
  const places = useRef(new Map<Element, ScrollToOptions>())
  useEffect(() => {
    const note = ({ target }: Event) => {
      const { scrollLeft: left, scrollTop: top } = target as Element
      places.current.set(target as Element, { left, top, behavior: 'instant' })
    }
    page.current!.addEventListener('scroll', note, true)
  }, [])

  // A covered screen leaves the document: readers, the browser's search and password managers would
  // still come upon its texts and fields.
  useLayoutEffect(() => {
    if (isOnTop) return come()
    const [covered, place, scrolled] = [page.current!, card.current!, places.current]
    covered.remove()
    return () => {
      place.append(covered)
      for (const [element, to] of scrolled) element.scrollTo(to)
    }
  }, [isOnTop])

  // The keyboard and readers go on in the screen that came to the top.
  useEffect(() => {
    if (isOnTop && !card.current!.contains(document.activeElement))
      card.current!.focus({ preventScroll: true })
  }, [isOnTop])

  return (
    <div
      ref={card}
      tabIndex={-1}
      // One that is drawn in advance lies above the others.
      hidden={!isOnTop}
      style={{ ...place, isolation: 'isolate', outline: 'none' }}
    >
      <div ref={page} style={{ ...place, display: 'flex', flexDirection: 'column' }}>
        {children}
      </div>
    </div>
  )
}

const place = { position: 'absolute', inset: 0, background: 'white' } as const
