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
  // A control that was focused in the meantime keeps the focus.
  if (!layer.contains(document.activeElement))
    (element?.isConnected ? element : layer).focus({ preventScroll: true })
}
