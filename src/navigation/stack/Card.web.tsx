import { useEffect, useEffectEvent, useLayoutEffect, useRef, type ReactNode } from 'react'
import { focusedIn, giveFocus } from '../../platform/focus/layers'
import { isMotionReduced } from '../../shared/motion'

/** Named as the phone's stack names them. */
export type CardOptions = {
  headerShown?: boolean
  gestureEnabled?: boolean
  statusBarStyle?: 'light' | 'dark'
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

  // A covered screen leaves the document: readers, the browser's search and password managers would
  // still come upon its texts and fields.
  useLayoutEffect(() => {
    if (isOnTop) return come()
    if (hasCome.current) return takeOut(page.current!)
    return layOut(card.current!)
  }, [isOnTop])

  // The keyboard and readers go on in the screen that came to the top.
  useEffect(() => {
    if (isOnTop && !focusedIn(card.current!)) giveFocus(card.current!, { preventScroll: true })
  }, [isOnTop])

  return (
    <div ref={card} tabIndex={-1} style={{ ...place, isolation: 'isolate', outline: 'none' }}>
      <div ref={page} style={{ ...place, display: 'flex', flexDirection: 'column' }}>
        {children}
      </div>
    </div>
  )
}

const place = { position: 'absolute', inset: 0, background: 'white' } as const

/** One that is drawn in advance is unseen, but has its place already: showing it only paints it. */
function layOut(card: HTMLElement) {
  card.style.visibility = 'hidden'
  return () => void (card.style.visibility = '')
}

/**
 * Takes a page out of the document; gives the way back. The document forgets how far things were
 * scrolled and what had the focus.
 */
function takeOut(page: HTMLElement) {
  const card = page.parentElement!
  const focused = focusedIn(page)
  const scrolled = [...page.querySelectorAll('*')]
    .map((element) => ({ element, left: element.scrollLeft, top: element.scrollTop }))
    .filter(({ left, top }) => left || top)
  page.remove()
  return () => {
    card.append(page)
    for (const { element, ...place } of scrolled)
      element.scrollTo({ ...place, behavior: 'instant' })
    // A text field would open the phone's keyboard over the page.
    if (focused && !focused.matches('input, textarea')) giveFocus(focused, { preventScroll: true })
  }
}
