import { useEffect, useState } from 'react'

const secondsUntil = (end: number) => Math.max(0, Math.ceil((end - Date.now()) / 1000))

/** Counts down to 0. Reads the clock, since phones pause timers while the app is in the background. */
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
