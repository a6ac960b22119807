import { useState } from 'react'
import { isMotionReduced } from '../../motion'
import { Moving } from './Moving'
import type { MovingProps, Place } from './motionTypes'

type Props = Omit<MovingProps, 'at' | 'from' | 'onArrive'> & {
  /** The offset to which the view moves and from which it returns. */
  to: Place
}

/** A view that moves back and forth as long as it is mounted. */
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
