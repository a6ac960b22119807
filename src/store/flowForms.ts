import type { PickedFile } from '../platform/picker/types'
import type { CityItem, LookupItem } from '../services/lookups'
import type { MoneyRequestItem } from '../services/moneyRequests'
import type {
  CodeItem,
  DeliveryServiceItem,
  DeliveryTemplateField,
  RemittanceCalculation,
} from '../services/remittances'
import { fillSlice } from './slices'

/** The form of the sign-in. */
export type LoginDataForm = Partial<{
  WalletID: string
  /** Accepted by the server. It is moved to the secure store once the holder is signed in. */
  password: string
  /** The last one-time code that the holder confirmed. */
  LatOTP: string
  isSetPin: boolean
  /** The wallet was not used for so long that it must be reactivated. */
  isInactive: boolean
  UserName: string
}>

export const fillLoginDataForm = fillSlice(
  'loginForm',
  'LoginData/fillLoginDataForm',
  'LoginDataForm',
  { LatOTP: '', WalletID: '', isSetPin: false, isInactive: false } as LoginDataForm,
  {},
)

/** A contact of the phone book. */
export type PhoneContact = { number: string; name: string; image?: string }

/** The forms of money requests. */
const emptyTransferRequest = {
  /** The number of the only receiver. A group has a `contactList`. */
  phoneNumber: '',
  contactList: [] as PhoneContact[],
  /** The id of the occasion. */
  eventId: '',
  groupName: '',
  amountType: 'Mandatory' as 'Mandatory' | 'Optional',
  amount: '',
  note: '',
  amountTypeRec: 'OneTime' as 'OneTime' | 'Recurring',
  /** "Daily", "Weekly" or "Monthly" */
  limitation: '',
  timeOfRec: '',
  startDate: '',
  expiryDate: '',
}
export type TransferRequestForm = typeof emptyTransferRequest

export const fillTransferRequestForm = fillSlice(
  'TransferRequest',
  'TransferRequest/fillTransferRequest',
  'TransferRequestForm',
  emptyTransferRequest,
  emptyTransferRequest,
)

const emptyMoneyRequest: MoneyRequestItem = {
  EntryDate: '',
  ExpiryDate: '',
  GroupRequestType: '',
  InvoiceSplitRefID: '',
  MonthsCount: '',
  Occasion: '',
  ReceiversList: [],
  RequestAmount: '',
  RequestDesc: '',
  RequestID: '',
  RequestImgURL: '',
  RequestName: '',
  RequestNote: '',
  RequestStatus: '',
  RequestType: '',
  SenderWalletID: '',
  StartDate: '',
}

/** The request whose members are being changed. */
export const fillEditBeneficiary = fillSlice(
  'EditBeneficiary',
  'EditBeneficiary/fillEditBeneficiary',
  'EditBeneficiaryForm',
  emptyMoneyRequest,
  emptyMoneyRequest,
)

/** While `addBill` is set, the bill screens add a favourite instead of paying. */
export const fillFavorite = fillSlice(
  'addFavorite',
  'addFavorite/fillAddFavorite',
  'addFavorite',
  { addBill: false },
  { addBill: false },
)

/** The form of an international remittance. */
export type IRSettings = Partial<{
  Country: Partial<CodeItem>
  SpecialCaseData: { isUSA?: boolean; isMexico?: boolean }
  Currency: Partial<CodeItem>
  State: Partial<CodeItem> & { StateCode?: string; StateDescription?: string }
  City: { Code?: string; CityCode?: string; CityDescription?: string }
  DeliveryService: Partial<DeliveryServiceItem>
  ExtraData: DeliveryTemplateField[]
  Calculation: Partial<RemittanceCalculation>
  firstName: string
  middleName: string
  lastName: string
  recipientNationality: Partial<CodeItem> | ''
  RecipientRelationship: Partial<CodeItem>
  reasonForSending: Partial<CodeItem>
  WUNumber: string
  /** The receiver was chosen from the saved recipients. */
  isKnown: boolean
  /** The amount that was typed last. The other one is calculated from it. */
  Typed: { side: 'amount' | 'recipientGets'; text: string }
  /** The typed text or the chosen row of each template field, by the code of the field. */
  TemplateAnswers: Record<string, string | CodeItem | null>
  isKept: boolean
  hasAgreed: boolean
  isWarned: boolean
  MTCN: string
  Refrence: string
  SenderName: string
  TotalEarnedPoint: string
}>

export const fillIRSettings = fillSlice(
  'irSettings',
  'InternationalRemittances/fillIRSettings',
  'IRSettings',
  {} as IRSettings,
  {},
)

/** The documents of an application, by the parameters in which the server gets their paths. */
export type DocumentName =
  | 'ClinicRentContract'
  | 'CertificateOfPractice'
  | 'ImgSocialSecurityReportPath'
  | 'ImgSalarySlipPath'
  | 'ImgTradeCertPath'
  | 'SOAPath'
  | 'ImgProfessionCertPath'
  | 'StudentCertificate'
  | 'StudentID'

const emptyCreditCardApplication = {
  /** "1" employee, "2" retired, "3" business owner, "4" doctor, "5" student */
  employmentStatus: '',
  companyName: null as LookupItem | null,
  companyNameOther: '',
  /** Whole dinars. */
  monthlySalary: '',
  /** Days are "DD/MM/YYYY". */
  companyEstablishmentDate: '',
  doctorTypeData: null as LookupItem | null,
  licenseDoctorData: '',
  universityNameData: null as LookupItem | null,
  academicYearData: null as LookupItem | null,
  /** "1" World, "2" Platinum, "3" Standard */
  eligibleCard: '',
  /** In fils. */
  cardLimit: 0,
  /** The documents that the server requires. */
  requiredDocuments: [] as string[],
  documents: {} as Partial<Record<DocumentName, PickedFile | null>>,
  /** The paths of the documents on the server. */
  paths: {} as Partial<Record<DocumentName, string>>,
  city: null as { id: string; name: string; nameAr: string } | null,
  area: '',
  street: '',
  /** "1" social media, "2" recommended by somebody */
  ReferralTypeIDField: '',
  ReferralCodeField: null as LookupItem | null,
  ReferralMobileNumberField: '',
  nationalNumber: '',
  isIdentityProven: false,
  /** How the holder confirmed the application. */
  AuthType: '' as '' | 'pinCode' | 'biometric',
  /** The submission got no answer: the server may have received it. */
  isMaybeSent: false,
}
/** The form of an application for a credit card. */
export type CreditCardApplicationForm = typeof emptyCreditCardApplication

export const fillCreditCardApplication = fillSlice(
  'creditCardApplication',
  'CreditCard/fillCreditCardApplication',
  'form',
  emptyCreditCardApplication,
  emptyCreditCardApplication,
)

const emptyCardRequest = {
  monthlySalary: '',
  /** "1" World, "2" Platinum, "3" Standard */
  CardType: '',
  /** In dinars. */
  CardLimit: 0,
  /** "1" a campaign, "2" recommended by somebody, "3" something else */
  eventType: '',
  event: '',
  mobileNumber: '',
  educationalLevel: null as LookupItem | null,
  workSector: null as LookupItem | null,
  workIndustry: null as LookupItem | null,
  companyName: null as LookupItem | null,
  companyNameOther: '',
  contractType: null as LookupItem | null,
  employmentLevel: null as LookupItem | null,
  experience: null as LookupItem | null,
  haveBankCommitments: null as LookupItem | null,
  bankPayment: '',
  bankBalance: '',
  haveCreditCard: null as LookupItem | null,
  cardPayment: '',
  haveOtherCommitment: null as LookupItem | null,
  otherPayment: '',
  maritalStatus: null as LookupItem | null,
  numberOfChildren: null as LookupItem | null,
  workCity: null as CityItem | null,
  streetName: '',
  buildingNumber: '',
  salarySlip: null as PickedFile | null,
  securityReport: null as PickedFile | null,
  /** "1" in a shop, "2" at the applicant's door */
  deliveryMethod: null as LookupItem | null,
  deliveryShop: null as LookupItem | null,
  email: '',
  /** The submission got no answer: the server may have received it. */
  isMaybeSent: false,
}
/** The form of the classic application for a credit card. */
export type RequestCreditCardForm = typeof emptyCardRequest

export const fillRequestCreditCard = fillSlice(
  'RequestCreditCardForm',
  'CreditCard/fillRequestCreditCard',
  'requestCreditCardForm',
  emptyCardRequest,
  emptyCardRequest,
)

/** The phone's contacts that match a favourite. */
export const fillContactList = fillSlice(
  'contactList',
  'ContactList/fillContactList',
  'contactList',
  [] as PhoneContact[],
  [],
)

const noAlias = { alias: '' }
/** The CliQ alias that the holder types, kept while they go back for another code. */
export const fillAlias = fillSlice('aliasForm', 'Alias/fillAlias', 'form', noAlias, noAlias)

const noAccount = { iban: '', nickName: '', fullName: '', address: '' }
/** A bank account that the holder saves as a favourite. */
export const fillFavoriteAccount = fillSlice(
  'favoriteAccount',
  'Transfer/fillFavoriteAccount',
  'form',
  noAccount,
  noAccount,
)

const noCard = { cardHolderName: '', customerID: '', lastFourDigits: '', expiryDate: '' }
/** A card that the holder links to the wallet. */
export const fillCardLink = fillSlice('cardLink', 'Cards/fillCardLink', 'form', noCard, noCard)

const noLimitRequest = { ReasonId: '', ActivityId: '', Note: '' }
/** The form of a request for a higher limit profile. */
export const fillLimitRequest = fillSlice(
  'limitRequest',
  'LimitProfile/fillLimitRequest',
  'form',
  noLimitRequest,
  noLimitRequest,
)
