import { useEffect, useEffectEvent, useReducer, useRef } from 'react'
import type { Frame } from '../../../platform/camera/types'
import { haptics } from '../../../platform/haptics'
import type { CardKind } from './cardKinds'
import { scanReducer, startOf, type Reading, type ScanEvent, type ScanState } from './scanReducer'

export type ScannedCard<Front, Back> = { front: Reading<Front>; back: Reading<Back> }

/**
 * What becomes of a card that was read: nothing more, its second side is read again, all begins anew, or
 * the holder gives it up.
 */
export type CardVerdict = 'lost' | 'refused' | 'left' | void

export type CardScanOptions<Front, Back> = {
  kind: CardKind<Front, Back>
  onRead: (card: ScannedCard<Front, Back>) => CardVerdict | Promise<CardVerdict>
  /** It took too long twice. */
  onGiveUp: () => void
  onLeave: () => void
}

/** Reads both sides of a card from the frames that it is given. */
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
  const isKeeping = useRef(false)

  async function look(frame: Frame) {
    const text = kind[side](frame.text)
    if (!text || isKeeping.current) return
    isKeeping.current = true
    try {
      const picture = await frame.picture()
      dispatch({ type: 'read', reading: { text, picture }, during: state })
      haptics.impactLight()
    } catch {
      // Without its photo the side is read again, from one of the next frames.
    }
    isKeeping.current = false
  }

  const end = useEffectEvent(async () => {
    if (state.phase === 'failed') onGiveUp()
    if (state.phase !== 'done') return
    const verdict = await onRead(state.readings as ScannedCard<Front, Back>)
    if (verdict === 'left') onLeave()
    else if (verdict) dispatch({ type: verdict })
  })
  useEffect(() => void end(), [state.phase])

  return { ...state, side, dispatch, look }
}
