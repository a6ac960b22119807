import { useRef, useState } from 'react'
import type { Frame } from '../../../platform/camera/types'
import { haptics } from '../../../platform/haptics'
import type { Picture } from '../../../platform/pictures/types'
import { currentAction, detectionReducer, endOf, startOf, type Detections } from './detections'

/**
 * Runs a liveness check on the camera's frames. The smile counts only once its photo is taken, so that the
 * selfie shows the face that did the other actions. With a selfie from an earlier check, this one is over from
 * the start, until `restart` is called.
 */
export function useLiveness(detections: Detections, held?: Picture) {
  const [state, setState] = useState(() => (held ? endOf : startOf)(detections))
  const [selfie, setSelfie] = useState(held)
  // Frames may arrive before the next render: state would be stale.
  const latest = useRef(state)
  const isTakingPicture = useRef(false)

  const move = (next: typeof state) => {
    latest.current = next
    setState(next)
  }

  async function handleFrame(frame: Frame) {
    if (isTakingPicture.current) return
    const before = latest.current
    const next = detectionReducer(before, frame.faces, detections)
    const isPassed = next.currentDetectionIndex > before.currentDetectionIndex
    if (isPassed && currentAction(before) === 'SMILE') {
      isTakingPicture.current = true
      const picture = await frame.picture().catch(() => undefined)
      isTakingPicture.current = false
      if (!picture) return
      setSelfie(picture)
    }
    if (isPassed) haptics[currentAction(next) ? 'impactLight' : 'notificationSuccess']()
    move(next)
  }

  return { state, selfie, handleFrame, restart: () => move(startOf(detections)) }
}
