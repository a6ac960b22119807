import { useEffect, useEffectEvent, useReducer, useRef } from 'react'
import type { Frame } from '../../../platform/camera/types'
import { haptics } from '../../../platform/haptics'
import type { CardKind } from './cardKinds'
import { scanReducer, startOf, type Reading, type ScanEvent, type ScanState } from './scanReducer'

export type ScannedCard<Front, Back> = { front: Reading<Front>; back: Reading<Back> }

/**
 * What happens after a scan: "lost" scans the last side again, "refused" starts again, "left" closes the
 * scanner, and undefined does nothing.
 */
export type CardVerdict = 'lost' | 'refused' | 'left' | void

export type CardScanOptions<Front, Back> = {
  kind: CardKind<Front, Back>
  onRead: (card: ScannedCard<Front, Back>) => CardVerdict | Promise<CardVerdict>
  /** Called after the second timeout. */
  onGiveUp: () => void
  onLeave: () => void
}

/** Reads both sides of a card from the camera's frames. */
export function useCardScan<Front, Back>({
  kind,
  onRead,
  onGiveUp,
  onLeave,
}: CardScanOptions<Front, Back>) {
  const [state, dispatch] = useReducer(
    (before: ScanState, event: ScanEvent) => scanReducer(before, event, kind),
    kind,
    startOf,
  )
  const side = kind.order[state.place]!
  const isTakingPicture = useRef(false)

  async function handleFrame(frame: Frame) {
    const text = kind[side](frame.text)
    if (!text || isTakingPicture.current) return
    isTakingPicture.current = true
    try {
      const picture = await frame.picture()
      dispatch({ type: 'read', reading: { text, picture }, during: state })
      haptics.impactLight()
    } catch {
      // Taking the photo failed: one of the next frames is used.
    }
    isTakingPicture.current = false
  }

  const end = useEffectEvent(async () => {
    if (state.phase === 'failed') onGiveUp()
    if (state.phase !== 'done') return
    const verdict = await onRead(state.readings as ScannedCard<Front, Back>)
    if (verdict === 'left') onLeave()
    else if (verdict) dispatch({ type: verdict })
  })
  useEffect(() => void end(), [state.phase])

  return { ...state, side, dispatch, handleFrame }
}
