import { useState } from 'react'
import type { ViewProps } from 'react-native'
import { isMotionReduced } from '../../motion'
import { Moving } from './Moving'

/** A view that fades out and in for as long as it is there. */
export function Pulsing({
  low = 0.4,
  duration = 1000,
  ...props
}: ViewProps & { low?: number; duration?: number }) {
  const [isLow, setLow] = useState(!isMotionReduced())
  return (
    <Moving
      {...props}
      at={isLow ? { opacity: low } : {}}
      from={{}}
      duration={duration}
      onArrive={() => setLow(!isLow && !isMotionReduced())}
    />
  )
}
