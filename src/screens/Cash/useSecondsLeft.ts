import { useEffect, useState } from 'react'

/** Counts down to 0 by the clock, since a phone stops its timers while another app is in front. */
export function useSecondsLeft(lifetime: number) {
  const [end] = useState(() => Date.now() + lifetime * 1000)
  const [left, setLeft] = useState(lifetime)
  const isOver = left === 0
  useEffect(() => {
    if (isOver) return
    const timer = setInterval(
      () => setLeft(Math.max(0, Math.ceil((end - Date.now()) / 1000))),
      1000,
    )
    return () => clearInterval(timer)
  }, [end, isOver])
  return left
}
