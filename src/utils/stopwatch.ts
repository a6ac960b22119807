/**
 * Measures elapsed milliseconds independently of changes to the phone's clock. `performance.now()`
 * may stop while the phone sleeps and `Date.now()` may be changed by the user, so the longer time
 * counts. A clock that was set back counts as an infinite time.
 */
export function startStopwatch(now = Date.now()) {
  const start = { clock: now, monotonic: performance.now() }
  return () => {
    const clock = Date.now() - start.clock
    const monotonic = performance.now() - start.monotonic
    return clock < monotonic - MAX_CORRECTION ? Infinity : Math.max(clock, monotonic)
  }
}

/** Phones correct their clocks automatically by less than this many milliseconds. */
const MAX_CORRECTION = 5000
