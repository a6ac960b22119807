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
  /** The map moves here whenever this position or the list of markers changes. */
  focus: Position
  markers: MapMarker[]
  selected?: string
  /** The holder's position, if known. */
  position?: Position
  onMarkerPress: (id: string) => void
  /** Called for a press on the map itself, not on a marker. */
  onPress: () => void
  /** Called with the new centre after each move. */
  onMove?: (centre: Position) => void
}
