import { loadScreens, type Flow } from '../../navigation/flow'
import type {
  ProvenIdentity,
  SetPasswordParams,
  SetPinCodeParams,
  SetPinParams,
  VerificationCodeParams,
} from './params'

export type CredentialRoutes = {
  VerificationCodeShared: VerificationCodeParams
  SetPinCodeShared: SetPinCodeParams
  SetPasswordShared: SetPasswordParams
  SetPinFlow: SetPinParams
  SetPinFlowShared: SetPinParams
  SetPinOTPShared: SetPinParams & ProvenIdentity
  SetNewPinShared: SetPinParams & ProvenIdentity & { pinOTP: string }
}

export const credentials: Flow<CredentialRoutes> = {
  load: loadScreens('credentials'),
  routes: {
    VerificationCodeShared: { back: 'disabled' },
    SetPinCodeShared: { back: 'disabled' },
    SetPasswordShared: { back: 'disabled' },
    SetPinFlow: { back: 'disabled' },
    SetPinFlowShared: { back: 'disabled' },
    SetPinOTPShared: { back: 'disabled' },
    SetNewPinShared: { back: 'disabled' },
  },
}
