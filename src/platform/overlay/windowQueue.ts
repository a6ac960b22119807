import { listeners } from '../../utils/listeners'

/**
 * Phones draw each new window above all earlier ones. To keep the order of the layers, a window waits
 * until no window of a higher layer is shown.
 */
export function makeWindowQueue() {
  const shown = new Set<{ layer: number }>()
  const removals = listeners<void>()
  return {
    /** Calls `show` once the window may be shown. The function returned removes the window again. */
    add(layer: number, show: () => void) {
      const window = { layer }
      const showIfAllowed = () => {
        if (shown.has(window) || [...shown].some((other) => other.layer > layer)) return
        shown.add(window)
        show()
      }
      const stop = removals.add(showIfAllowed)
      showIfAllowed()
      return () => {
        stop()
        shown.delete(window)
        removals.tell()
      }
    },
  }
}

export const windowQueue = makeWindowQueue()
