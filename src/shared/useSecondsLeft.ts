import { useEffect, useState } from 'react'
import { app } from '../platform/app'

/**
 * The seconds until a time, in milliseconds, and 0 after it. `performance.now()` doesn't follow changes of the phone's
 * clock, but may stop while the phone sleeps, so the clock is read again when the app returns.
 */
export function useSecondsLeft(end: number) {
  const [until, setUntil] = useState(() => performance.now() + end - Date.now())
  const [now, setNow] = useState(() => performance.now())
  const left = Math.max(0, Math.ceil((until - now) / 1000))
  const isOver = left === 0
  useEffect(() => {
    if (isOver) return
    const timer = setInterval(() => setNow(performance.now()), 1000)
    const stop = app.onStateChange((state) => {
      const read = performance.now() + end - Date.now()
      if (state === 'active') setUntil((before) => Math.min(before, read))
    })
    return () => {
      clearInterval(timer)
      stop()
    }
  }, [end, isOver])
  return left
}
