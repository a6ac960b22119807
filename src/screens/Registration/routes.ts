import { folder, type Flow, type Nested } from '../../navigation/flow'
import type { Position } from '../../platform/location/types'
import type { PickedAddress } from '../../services/maps'

export type RegistrationStackRoutes = {
  Walkthrough: undefined
  /** The place of a step, the first when left out. */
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
    /** For the log. */
    sourceScreen: string
  }
}

export type RegistrationRoutes = {
  RegistrationFlow: Nested<RegistrationStackRoutes>
}

export const registration: Flow<RegistrationRoutes> = {
  load: folder('Registration'),
  routes: {
    RegistrationFlow: { look: 'filled', back: 'disabled' },
  },
}
