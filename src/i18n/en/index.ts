import PaymentFlow from './PaymentFlow'
import RechargeFlow from './RechargeFlow'
import QRFlow from './QRFlow'
import CashInOutFlow from './CashInOutFlow'
import MerchantFlow from './MerchantFlow'
import CorporateFlow from './CorporateFlow'
import IRFlow from './IRFlow'
import cards from './cards'
import profile from './profile'
import DigitalVoucher from './DigitalVoucher'
import IBAN from './IBAN'
import TransactionHistory from './TransactionHistory'
import Transactions from './Transactions'
import ReturnPayment from './ReturnPayment'
import Registration from './Registration'
import Login from './Login'
import CICO from './CICO'
import Bills from './Bills'
import Promotion from './Promotion'
import TransferMoney from './TransferMoney'
import Errors from './Errors'
import CreditCards from './CreditCards'
import NearBy from './NearBy'
import RequestMoney from './RequestMoney'
import UpdateKYC from './UpdateKYC'
import RuzOvEriv from './RuzOvEriv'
import BeSecure from './BeSecure'
import offers079 from './079offers'
import NewRegistration from './NewRegistration'
import Notification from './Notification'
import NewCreditCard from './NewCreditCard'
import ZUZLimitProfile from './ZUZLimitProfile'
import TapToPay from './TapToPay'
import cliqBeforeandafter from './cliqBeforeandafter'
import AppleWallet from './AppleWallet'
import UpdateKYCNew from './UpdateKYCNew'
import CreditCardRequest from './CreditCardRequest'
import Capture from './Capture'

export default {
  PaymentFlow,
  RechargeFlow,
  QRFlow,
  CashInOutFlow,
  MerchantFlow,
  CorporateFlow,
  IRFlow,
  cards,
  profile,
  DigitalVoucher,
  IBAN,
  TransactionHistory,
  Transactions,
  ReturnPayment,
  Registration,
  Login,
  CICO,
  Bills,
  Promotion,
  TransferMoney,
  Errors,
  CreditCards,
  NearBy,
  RequestMoney,
  UpdateKYC,
  RuzOvEriv,
  BeSecure,
  '079offers': offers079,
  NewRegistration,
  Notification,
  NewCreditCard,
  ZUZLimitProfile,
  TapToPay,
  cliqBeforeandafter,
  AppleWallet,
  UpdateKYCNew,
  CreditCardRequest,
  Capture,
}
