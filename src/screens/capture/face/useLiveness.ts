import { useRef, useState } from 'react'
import type { Frame } from '../../../platform/camera/types'
import { haptics } from '../../../platform/haptics'
import type { Picture } from '../../../platform/pictures/types'
import { currentAction, detectionReducer, startOf, type Detections } from './detections'

/**
 * Follows a person through the actions that are asked for. The smile counts once its photo exists, and
 * the photo is of whoever did all of them.
 */
export function useLiveness(detections: Detections) {
  const [state, setState] = useState(() => startOf(detections))
  const [selfie, setSelfie] = useState<Picture>()
  // Frames come faster than the screen is drawn.
  const latest = useRef(state)
  const isKeeping = useRef(false)

  const move = (next: typeof state) => {
    latest.current = next
    setState(next)
  }

  async function look(frame: Frame) {
    if (isKeeping.current) return
    const before = latest.current
    const next = detectionReducer(before, frame.faces, detections)
    const isPassed = next.currentDetectionIndex > before.currentDetectionIndex
    if (isPassed && currentAction(before) === 'SMILE') {
      isKeeping.current = true
      const picture = await frame.picture().catch(() => undefined)
      isKeeping.current = false
      if (!picture) return
      setSelfie(picture)
    }
    if (isPassed) haptics[currentAction(next) ? 'impactLight' : 'notificationSuccess']()
    move(next)
  }

  return { state, selfie, look, restart: () => move(startOf(detections)) }
}
