import { startStopwatch } from './stopwatch'

/**
 * Counts down once a second, including the time in which the client is in the background and timers
 * pause. `set` receives start - 1 down to 0, and a second later start again, which means idle. Call
 * the returned function when the screen unmounts.
 */
export function decreeingInterval(start: number, set: (seconds: number) => void) {
  const passed = startStopwatch()
  const timer = setInterval(() => {
    const left = start - Math.round(passed() / 1000)
    if (left >= 0) return set(left)
    clearInterval(timer)
    set(start)
  }, 1000)
  return () => clearInterval(timer)
}

/** "m:ss", for less than ten minutes. */
export const convertSecondsToTime = (seconds: number) =>
  `${Math.floor(seconds / 60) % 10}:${String(seconds % 60).padStart(2, '0')}`
