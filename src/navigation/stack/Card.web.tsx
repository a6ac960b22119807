import { useEffect, useEffectEvent, useLayoutEffect, useRef, type ReactNode } from 'react'
import { focusedIn, giveFocus, nameScreen } from '../../platform/focus/layers'
import { isMotionReduced } from '../../shared/motion'

/** The options of the native stack that the browser supports too. */
export type CardOptions = {
  headerShown?: boolean
  gestureEnabled?: boolean
  statusBarStyle?: 'light' | 'dark'
  animation?: 'fade' | 'slide_from_bottom' | 'none'
  animationDuration?: number
}

type CardProps = { isFirst: boolean; isOnTop: boolean; options: CardOptions; children: ReactNode }

const startStyles = {
  fade: { opacity: 0 },
  slide_from_bottom: { opacity: 0, transform: 'translateY(12%)' },
  none: {},
}

/** One screen of a stack. It stays mounted while others cover it, so it keeps its state. */
export function Card({ isFirst, isOnTop, options, children }: CardProps) {
  const card = useRef<HTMLDivElement>(null)
  const page = useRef<HTMLDivElement>(null)
  const wasShown = useRef(false)

  const animateIn = useEffectEvent(() => {
    const isBack = wasShown.current
    wasShown.current = true
    if (isMotionReduced() || (isFirst && !isBack)) return
    const { animation = 'slide_from_bottom', animationDuration = 280 } = options
    // A screen that is uncovered by going back only fades in.
    card.current!.animate([startStyles[isBack ? 'fade' : animation], {}], {
      duration: isBack ? 150 : animationDuration,
      easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    })
  })

  // A covered screen is removed from the document. Otherwise screen readers, the browser's search and
  // password managers would still find its texts and fields.
  useLayoutEffect(() => (isOnTop ? animateIn() : detach(page.current!)), [isOnTop])

  // Moves the keyboard focus and screen readers to the screen that is on top now.
  useEffect(() => {
    if (!isOnTop || focusedIn(card.current!)) return
    nameScreen()
    giveFocus(card.current!, { preventScroll: true })
  }, [isOnTop])

  return (
    // Screen readers say the heading, which `watchScreens` sets as the name, instead of the whole content.
    <div
      ref={card}
      data-screen
      role="group"
      tabIndex={-1}
      style={{ ...fill, isolation: 'isolate', outline: 'none' }}
    >
      <div ref={page} style={{ ...fill, display: 'flex', flexDirection: 'column' }}>
        {children}
      </div>
    </div>
  )
}

const fill = { position: 'absolute', inset: 0, background: 'white' } as const

/**
 * Removes a page from the document. The function returned puts it back and restores its scroll positions
 * and its focus, which the browser loses.
 */
function detach(page: HTMLElement) {
  const card = page.parentElement!
  const focused = focusedIn(page)
  const scrolled = [...page.querySelectorAll('*')]
    .map((element) => ({ element, scrollLeft: element.scrollLeft, scrollTop: element.scrollTop }))
    .filter(({ scrollLeft, scrollTop }) => scrollLeft || scrollTop)
  page.remove()
  return () => {
    card.append(page)
    // Not by `scrollTo`, which React Native's scroll views replace by their own.
    for (const { element, ...place } of scrolled) Object.assign(element, place)
    // Not for text fields: focusing one would open the on-screen keyboard.
    if (focused && !focused.matches('input, textarea')) giveFocus(focused, { preventScroll: true })
  }
}
