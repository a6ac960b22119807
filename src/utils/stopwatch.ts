/**
 * Measures elapsed milliseconds independently of changes to the phone's clock. `performance.now()`
 * may stop while the phone sleeps and `Date.now()` may be changed by the user, so the longer time
 * counts. A clock that was set back counts as an infinite time.
 */
export function startStopwatch(now = Date.now()) {
  const start = { set: now, steady: performance.now() }
  return () => {
    const set = Date.now() - start.set
    const steady = performance.now() - start.steady
    return set < steady - MAX_CORRECTION ? Infinity : Math.max(set, steady)
  }
}

/** Phones correct their clocks automatically by less than this many milliseconds. */
const MAX_CORRECTION = 5000
