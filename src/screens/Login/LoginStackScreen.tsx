import { lazyScreen } from '../../navigation/lazyScreen'
import type { LoginRoutes } from '../../navigation/routes'
import { stackOf } from '../../navigation/stackOf'
import BlockWallet from './BlockWallet'
import DocumentID from './DocumentID'
import FreezedWallet from './FreezedWallet'
import ReceiveOTP from './ReceiveOTP'
import SetPassword from './SetPassword'
import SetPasswordDailyLogin from './SetPasswordDailyLogin'
import SetPasswordNewCustomer from './SetPasswordNewCustomer'
import SetPinCode from './SetPinCode'
import SuspendedWallet from './SuspendedWallet'
import WalletNumber from './WalletNumber'

const coming = lazyScreen(() => import('../Coming'))

export default stackOf<LoginRoutes>({
  SetPasswordDailyLogin,
  WalletNumber,
  setPasswordLogin: SetPassword,
  DocumentID,
  ReceiveOTP,
  SetPinCodeLogin: SetPinCode,
  BlockWallet,
  SuspendedWallet,
  FreezedWallet,
  SetPasswordNewCustomer,
  RejectedConfirmLivenessCheck: coming,
  RejectedDocumentImages: coming,
  RejectAdditionalImage: coming,
  RejectedLivenessCheck: coming,
  RejectedRecordingSelfie: coming,
  RejectedProcessing: coming,
  RejectedConfirmation: coming,
  RejectedWrongInformation: coming,
})
