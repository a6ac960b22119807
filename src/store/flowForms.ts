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

/** The wallet that is signing in. */
export type LoginDataForm = Partial<{
  WalletID: string
  /** The server has accepted it. It is stored when the holder is in. */
  password: string
  /** The last one-time code that the holder confirmed. */
  LatOTP: string
  isSetPin: boolean
  /** The wallet was left alone for so long that it must be reactivated. */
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

/** A group money request while it is put together. */
const emptyTransferRequest = {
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

/** Money on its way abroad. */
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
  /** The receiver was chosen among those who were sent money before. */
  isKnown: boolean
  /** The amount that was typed last; the other one follows from it. */
  Typed: { side: 'amount' | 'recipientGets'; text: string }
  /** By the codes of the template's fields: what was typed, or the row that was chosen. */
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

/** The papers of an application, by the names under which the server is told where they lie. */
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
  /** What the server wants to see. */
  requiredDocuments: [] as string[],
  documents: {} as Partial<Record<DocumentName, PickedFile | null>>,
  /** Where the documents lie on the server. */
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
  /** How it was signed. */
  AuthType: '' as '' | 'pinCode' | 'biometric',
  /** No answer came to it: the server may have it. */
  isMaybeSent: false,
}
/** An application for a credit card while it is filled in. */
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
  /** No answer came to it: the server may have it. */
  isMaybeSent: false,
}
/** The earlier application for a credit card. */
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
