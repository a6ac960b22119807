/** The page or the pop-up that contains an element. Each is a child of the body. */
const layerOf = (element: Element) => element.closest<HTMLElement>('body > *')

/** The element that gets the focus in a page or a pop-up once no other pop-up covers it. */
const pendingFocus = new WeakMap<Element, HTMLElement>()

/** Focuses an element. An element that a pop-up covers gets the focus when the pop-up closes. */
export function giveFocus(element: HTMLElement, options?: FocusOptions) {
  const layer = layerOf(element)
  if (layer?.inert) pendingFocus.set(layer, element)
  else element.focus(options)
}

/**
 * The focused element inside `element`. While a pop-up covers `element`, this is the one that gets the focus
 * back when the pop-up closes.
 */
export function focusedIn(element: Element) {
  const layer = layerOf(element)
  const focused = layer?.inert ? pendingFocus.get(layer) : document.activeElement
  return focused instanceof HTMLElement && element.contains(focused) ? focused : undefined
}

/** Called before a pop-up opens: `restoreFocus` gives the focus back to the element that has it now. */
export function rememberFocus() {
  const { activeElement } = document
  const layer = activeElement && layerOf(activeElement)
  if (layer) pendingFocus.set(layer, activeElement as HTMLElement)
}

/** Called for a page or a pop-up that is no longer covered. */
export function restoreFocus(layer: HTMLElement) {
  const element = pendingFocus.get(layer)
  pendingFocus.delete(layer)
  // The page may have changed below the pop-up, and its name is said with the focus.
  nameScreen()
  // A control that was focused in the meantime keeps the focus.
  if (layer.contains(document.activeElement)) return
  if (element?.isConnected) element.focus({ preventScroll: true })
  catchFocus()
}

const isShown = (element: HTMLElement) =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible'

const lastShown = (selector: string) =>
  [...document.querySelectorAll<HTMLElement>(selector)].findLast(isShown)

/**
 * Gives the focus to the screen or the pop-up in sight when no control has it: the focused one was removed or
 * disabled. Otherwise screen readers fall silent, and the next Tab begins at the top of the page.
 */
function catchFocus() {
  if (document.activeElement && document.activeElement !== document.body) return
  const inSight =
    lastShown('body > [role=dialog]:not([aria-hidden])') ?? lastShown('main [data-screen]')
  inSight?.focus({ preventScroll: true })
}

/** Names the screen in sight and the browser's tab by the screen's heading. */
export function nameScreen() {
  const screen = lastShown('main [data-screen]')
  const headings = [...(screen?.querySelectorAll<HTMLElement>('[role=heading]') ?? [])]
  const name = headings.find(isShown)?.textContent?.trim()
  if (!screen) return
  document.title = name ? `${name} · Rudaza` : 'Rudaza'
  // Covered screens are empty, and those that contain this one were named before it had loaded. Without a heading
  // this one shows another step by now, or still loads.
  for (const other of document.querySelectorAll('[data-screen][aria-label]'))
    if (other !== screen || !name) other.ariaLabel = null
  if (!name || screen.ariaLabel === name) return
  const wasSilent = !screen.ariaLabel && document.activeElement === screen
  screen.ariaLabel = name
  // Screen readers say the name of an element only when it gets the focus.
  if (wasSilent) {
    screen.blur()
    screen.focus({ preventScroll: true })
  }
}

// Waits until the controls that the client focuses itself have the focus.
const DELAY = 100

/** Keeps the focus within the client, and its screens named, whatever changes in the document. */
export function watchScreens() {
  let timer: ReturnType<typeof setTimeout> | undefined
  const check = () => {
    timer ??= setTimeout(() => {
      timer = undefined
      nameScreen()
      catchFocus()
    }, DELAY)
  }
  const observer = new MutationObserver(check)
  observer.observe(document.body, {
    subtree: true,
    childList: true,
    // The heading's own text, such as in the other language.
    characterData: true,
    // `aria-selected` changes with the tab in sight.
    attributeFilter: ['disabled', 'tabindex', 'inert', 'aria-selected'],
  })
  // Enter takes the focus from a field where a keyboard lies on the screen.
  document.addEventListener('focusout', check)
}
