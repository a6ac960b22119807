/**
 * Counts down once a second: `set` receives start - 1 down to 0 and a second later start again,
 * which means idle. Call the returned function when the screen closes.
 */
export function decreeingInterval(start: number, set: (seconds: number) => void) {
  let left = start
  const timer = setInterval(() => {
    if (left > 0) return set(--left)
    clearInterval(timer)
    set(start)
  }, 1000)
  return () => clearInterval(timer)
}

/** "m:ss", for less than ten minutes. */
export const convertSecondsToTime = (seconds: number) =>
  `${Math.floor(seconds / 60) % 10}:${String(seconds % 60).padStart(2, '0')}`
