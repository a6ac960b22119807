import { stackOf } from '../../navigation/stackOf'
import { fillRegistrationFlowForm } from '../../store/registration'
import { DocumentsReader } from './components/DocumentsReader'
import { IDReader } from './components/IDReader'
import { LivenessCheck } from './components/LivenessCheck'
import { FaceCameraRegistrationCamera } from './components/FaceCameraRegistrationCamera'
import { FailedPopup } from './components/FailedPopup'
import { MapSelection } from './components/MapSelection'
import { ScreenRegistationCamera } from './components/ScreenRegistationCamera'
import { Walkthrough } from './components/Walkthrough'
import { Registration } from './Registration'
import type { RegistrationStackRoutes } from './routes'

/** The registration of a new wallet. */
export const RegistrationFlow = stackOf<RegistrationStackRoutes>(
  {
    Walkthrough,
    Registration,
    ScreenRegistationCamera,
    IDReader,
    DocumentsReader,
    FaceCameraRegisitrtionCamera: FaceCameraRegistrationCamera,
    LivenessCheck,
    FailedPopup,
    MapSelection,
  },
  { draft: fillRegistrationFlowForm },
)
