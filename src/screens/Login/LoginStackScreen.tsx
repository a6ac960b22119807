import { stackOf } from '../../navigation/stackOf'
import BlockWallet from './BlockWallet'
import DocumentID from './DocumentID'
import FreezedWallet from './FreezedWallet'
import ReceiveOTP from './ReceiveOTP'
import type { LoginRoutes } from './routes'
import SetPassword from './SetPassword'
import SetPasswordDailyLogin from './SetPasswordDailyLogin'
import SetPasswordNewCustomer from './SetPasswordNewCustomer'
import SetPinCode from './SetPinCode'
import SuspendedWallet from './SuspendedWallet'
import WalletNumber from './WalletNumber'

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
})
