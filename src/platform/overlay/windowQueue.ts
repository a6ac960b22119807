import { listeners } from '../../utils/listeners'

/**
 * A phone lays every window over the ones before it. So that the layers hold, one that comes late waits
 * for those above it to go.
 */
export function makeWindowQueue() {
  const shown = new Set<{ layer: number }>()
  const removals = listeners<void>()
  return {
    /** Calls back once the window may show; gives the way to take it out of the queue or of sight. */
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
