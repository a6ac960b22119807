import type { Screens } from '../../navigation/flow'
import type { CredentialRoutes } from './routes'
import SetNewPin from './SetNewPin'
import SetPasswordShared from './SetPasswordShared'
import SetPinCodeShared from './SetPinCodeShared'
import SetPinFlow from './SetPinFlow'
import SetPinOTP from './SetPinOTP'
import VerificationCodeShared from './VerificationCodeShared'

export default {
  VerificationCodeShared,
  SetPinCodeShared,
  SetPasswordShared,
  SetPinFlow,
  SetPinFlowShared: SetPinFlow,
  SetPinOTPShared: SetPinOTP,
  SetNewPinShared: SetNewPin,
} satisfies Screens<CredentialRoutes>
