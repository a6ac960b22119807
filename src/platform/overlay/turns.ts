import { listeners } from '../../utils/listeners'

/**
 * A phone lays every window over the ones before it. So that the layers hold, one that comes late waits
 * for those above it to go.
 */
export function makeTurns() {
  const shown = new Set<{ layer: number }>()
  const departures = listeners<void>()
  return {
    /** Calls back once the window may show; gives the way to take it out of the queue or of sight. */
    take(layer: number, show: () => void) {
      const window = { layer }
      const look = () => {
        if (shown.has(window) || [...shown].some((other) => other.layer > layer)) return
        shown.add(window)
        show()
      }
      const stop = departures.add(look)
      look()
      return () => {
        stop()
        shown.delete(window)
        departures.tell()
      }
    },
  }
}

export const turns = makeTurns()
