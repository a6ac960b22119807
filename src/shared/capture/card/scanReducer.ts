import type { Picture } from '../../../platform/pictures/types'
import type { CardKind, Side } from './cardKinds'

export type Reading<Text = unknown> = { text: Text; picture: Picture }

export type ScanState = {
  /** The index of the side that is being read, in the kind's order. */
  place: number
  phase: 'shown' | 'scanning' | 'expired' | 'confirming' | 'done' | 'failed'
  rescans: number
  readings: Partial<Record<Side, Reading>>
}

export type ScanEvent =
  /** `during` is the state in which the frame was taken. The event is ignored in any other state. */
  | { type: 'read'; reading: Reading; during: ScanState }
  | { type: 'begun' | 'expired' | 'rescan' | 'confirmed' | 'retaken' | 'refused' | 'lost' }

const RESCANS = 2

export const startOf = ({ way }: CardKind): ScanState => ({
  place: 0,
  phase: way === 'shown' ? 'shown' : 'scanning',
  rescans: 0,
  readings: {},
})

const next = (state: ScanState, kind: CardKind): ScanState =>
  state.place + 1 === kind.order.length
    ? { ...state, phase: 'done' }
    : { ...state, place: state.place + 1, phase: startOf(kind).phase }

const count = (state: ScanState, phase: 'scanning' | 'expired'): ScanState => {
  const rescans = state.rescans + 1
  return { ...state, rescans, phase: rescans < RESCANS ? phase : 'failed' }
}

/** Returns the next state of a card scan. */
export function scanReducer(state: ScanState, event: ScanEvent, kind: CardKind): ScanState {
  const side = kind.order[state.place]!
  switch (event.type) {
    case 'read': {
      if (event.during !== state || !['scanning', 'expired'].includes(state.phase)) return state
      const read = { ...state, readings: { ...state.readings, [side]: event.reading } }
      return kind.way === 'confirmed' ? { ...read, phase: 'confirming' } : next(read, kind)
    }
    case 'expired':
      return kind.endsWithTime && side === 'front' && state.rescans
        ? count(state, 'expired')
        : { ...state, phase: 'expired' }
    // Here and below, the second tap of a double tap is ignored.
    case 'rescan':
      return state.phase === 'expired' ? count(state, 'scanning') : state
    case 'confirmed':
      return state.phase === 'confirming' ? next(state, kind) : state
    case 'begun':
    case 'retaken':
    case 'lost':
      return { ...state, phase: 'scanning' }
    case 'refused':
      return { ...startOf(kind), rescans: state.rescans }
  }
}
