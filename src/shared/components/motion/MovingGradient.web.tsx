import { useEffect, useRef } from 'react'
import { isMotionReduced } from '../../motion'

const gradient = (colors: string[]) => `linear-gradient(115deg, ${colors})`
const whole = { position: 'absolute', inset: 0 } as const

/** An animated colour gradient, by CSS alone. */
export function MovingGradient({ colors }: { colors: string[] }) {
  const ref = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (isMotionReduced()) return
    const turning = ref.current?.animate([{ opacity: 0 }, { opacity: 1 }], {
      duration: 10_000,
      // 60 steps look smooth enough. Repainting the whole screen for every frame drains the battery.
      easing: 'steps(60)',
      direction: 'alternate',
      iterations: Infinity,
    })
    return () => turning?.cancel()
  }, [])
  return (
    <div style={{ ...whole, opacity: 0.5, pointerEvents: 'none', background: gradient(colors) }}>
      <div
        ref={ref}
        style={{ ...whole, opacity: 0, background: gradient([...colors].reverse()) }}
      />
    </div>
  )
}
