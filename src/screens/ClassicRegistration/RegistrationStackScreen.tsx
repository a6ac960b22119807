import { useEffect, useState } from 'react'
import { stackOf } from '../../navigation/stackOf'
import { resetLoginData } from '../../session/logOut'
import { fillRegistrationForm } from '../../store/classicForms'
import { holderNow } from '../../store/store'
import { AddCliqReg } from './AddCliqReg'
import { AdditionalInformation } from './AdditionalInformation'
import { CardProcessing } from './CardProcessing'
import { CliqApprove } from './CliqApprove'
import { ConfirmationKYC } from './ConfirmationKYC'
import { ConfirmLivenessCheck } from './ConfirmLivenessCheck'
import { CSPDTermsAndConditions } from './CSPDTermsAndConditions'
import { DocumentImages } from './DocumentImages'
import { IDTypes } from './IDTypes'
import { LivenessCheck } from './LivenessCheck'
import { Nationalities } from './Nationalities'
import { PersonalInformation } from './PersonalInformation'
import { PinVerification } from './PinVerification'
import { Processing } from './Processing'
import { recordingSelfie } from './RecordingSelfie'
import type { ClassicStackRoutes } from './routes'
import { SetPassword } from './SetPassword'
import { SetPinCode } from './SetPinCode'
import { SignInForm } from './SignInForm'
import { WorkInfo } from './WorkInfo'

const Stack = stackOf<ClassicStackRoutes>(
  {
    SignInForm,
    CSPDTermsAndConditions,
    Nationalities,
    IDTypes,
    CardProcessing,
    DocumentImages,
    PersonalInformation,
    ConfirmLivenessCheck,
    LivenessCheck,
    RecordingSelfie: recordingSelfie(fillRegistrationForm, 'Processing'),
    Processing,
    AdditionalInformation,
    WorkInfo,
    SetPassword,
    CliqApprove,
    AddCliqReg,
    ConfirmationKYC,
    PinVerification,
    SetPinCode,
    // No page opens these routes any more. They show the screens that replaced theirs.
    VerificationCode: SignInForm,
    LivenessHuawei: LivenessCheck,
    AddCliqSuccessful: ConfirmationKYC,
  },
  { draft: fillRegistrationForm },
)

/**
 * The classic registration. Signs out the current holder first: otherwise the new wallet's first sign-in
 * would count as another sign-in of that holder.
 */
export function RegistrationStackScreen() {
  const [isSignedOut, setSignedOut] = useState(() => !holderNow().isLoggedIn)
  useEffect(() => {
    if (!isSignedOut) void resetLoginData().then(() => setSignedOut(true))
  }, [isSignedOut])
  return isSignedOut && <Stack />
}
