/**
 * Tells how many milliseconds have passed, for what must not depend on the time that a phone is set to.
 * The steady clock may stand still while the phone sleeps, and the other one may be set: the longer time
 * counts, and a clock that was set back counts as for ever.
 */
export function startStopwatch(now = Date.now()) {
  const start = { set: now, steady: performance.now() }
  return () => {
    const set = Date.now() - start.set
    const steady = performance.now() - start.steady
    return set < steady - CORRECTION ? Infinity : Math.max(set, steady)
  }
}

/** Phones set their clocks right by themselves, by less than this. */
const CORRECTION = 5000
