import { useState } from 'react'
import { isMotionReduced } from '../../motion'
import { Moving } from './Moving'
import type { MovingProps, Place } from './motionTypes'

type Props = Omit<MovingProps, 'at' | 'from' | 'onArrive'> & {
  /** Where it goes from its own place, and comes back from. */
  to: Place
}

/** A view that goes to and fro for as long as it is there. */
export function Swaying({ to, ...props }: Props) {
  const [isAway, setAway] = useState(!isMotionReduced())
  return (
    <Moving
      {...props}
      at={isAway ? to : {}}
      from={{}}
      onArrive={() => setAway(!isAway && !isMotionReduced())}
    />
  )
}
