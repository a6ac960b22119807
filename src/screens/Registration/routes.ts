import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { Position } from '../../platform/location/types'
import type { PickedAddress } from '../../services/maps'

export type RegistrationStackRoutes = {
  Walkthrough: undefined
  /** A step's index, see `stepIndex`; by default the first step. */
  Registration: { customIndex: number } | undefined
  ScreenRegistationCamera: undefined
  IDReader: undefined
  DocumentsReader: undefined
  FaceCameraRegisitrtionCamera: undefined
  LivenessCheck: undefined
  FailedPopup: undefined
  MapSelection: {
    currentLocation: Position
    setSelectedLocation: (position: Position, address: PickedAddress) => void
    /** The screen that opens the map, for the address log. */
    sourceScreen: string
  }
}

export type RegistrationRoutes = {
  RegistrationFlow: Nested<RegistrationStackRoutes>
}

export const registration: Flow<RegistrationRoutes> = {
  load: loadScreens('Registration'),
  routes: {
    RegistrationFlow: { look: 'filled', back: 'disabled' },
  },
}
