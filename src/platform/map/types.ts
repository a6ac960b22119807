import type { Drawing } from '../../shared/components/content/Icon'
import type { Position } from '../location/types'

export type MapMarker = Position & {
  id: string
  /** The marker's name, also for screen readers. */
  title: string
  icon: Drawing
  color: string
}

export type MapProps = {
  /** The middle of the map. It goes there whenever this or the list of markers is another. */
  focus: Position
  markers: MapMarker[]
  selected?: string
  /** Where the holder is, when the phone has told. */
  position?: Position
  onMarkerPress: (id: string) => void
  /** A press beside the markers. */
  onPress: () => void
  /** Hears where the middle is after each move. */
  onMove?: (centre: Position) => void
}
