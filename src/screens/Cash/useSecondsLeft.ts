import { useEffect, useState } from 'react'

const secondsUntil = (end: number) => Math.max(0, Math.ceil((end - Date.now()) / 1000))

/** Counts down to 0 by the clock, since a phone stops its timers while another app is in front. */
export function useSecondsLeft(end: number) {
  const [left, setLeft] = useState(() => secondsUntil(end))
  const isOver = left === 0
  useEffect(() => {
    if (isOver) return
    const timer = setInterval(() => setLeft(secondsUntil(end)), 1000)
    return () => clearInterval(timer)
  }, [end, isOver])
  return left
}
