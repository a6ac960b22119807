import { isMotionReduced } from '../../shared/motion'

const scrollerOf = (element: Element | null): Element | null =>
  !element || /auto|scroll/.test(getComputedStyle(element).overflowY)
    ? element
    : scrollerOf(element.parentElement)

/** What scrolls in the middle of the client's column. */
function scrollerAt(y: number) {
  const { left, width } = document.body.getBoundingClientRect()
  return scrollerOf(document.elementFromPoint(left + width / 2, y))
}

// In a wide window the client is a column. The mouse's wheel scrolls it beside the column too.
addEventListener(
  'wheel',
  ({ target, clientY, deltaY }) => {
    if (target !== document.documentElement) return
    const page = scrollerAt(clientY)
    if (page) page.scrollTop += deltaY
  },
  { passive: true },
)

/** How far a key scrolls, in heights of the page. */
const steps: Record<string, number> = {
  ArrowUp: -0.1,
  ArrowDown: 0.1,
  PageUp: -0.7,
  PageDown: 0.7,
  Home: -1000,
  End: 1000,
}

// Browsers scroll what contains the focus. Here it is often outside: on the screen itself, or on a bar.
addEventListener('keydown', ({ key, target, defaultPrevented, ctrlKey, altKey, metaKey }) => {
  const step = steps[key]
  const focused = target as Element
  if (!step || defaultPrevented || ctrlKey || altKey || metaKey) return
  if (focused.matches('input, textarea') || scrollerOf(focused)) return
  const page = scrollerAt(innerHeight / 2)
  const behavior = isMotionReduced() ? 'instant' : 'smooth'
  page?.scrollBy({ top: step * page.clientHeight, behavior })
})
