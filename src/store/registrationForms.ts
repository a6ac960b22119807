import type { Picture } from '../platform/pictures/types'
import type { LookupItem } from '../services/lookups'
import { fillSlice } from './slices'

/** What the camera gives. */
export type Photo = { uri: string; path?: string; width?: number; height?: number }
/** A recorded selfie, as the camera gives it. */
export type Recording = { uri: string; path?: string; duration?: number }

/** Texts read from the two sides of a national ID card; dates are "DD/MM/YYYY". */
export type CardFrontSideInfo = {
  DateOfBirth?: string
  NationalNumber?: string
  FullName?: string
  /** "1" male, "2" female */
  Gender?: string
}
export type CardBackSideInfo = {
  NationalNumber?: string
  CardIdNumber?: string
  ExpiryDate?: string
  FullName?: string
  CivilId?: string
  BirthDate?: string
}
/** The civil registry's record of a person. */
export type CSPDDataInfo = {
  FirstNameAr: string
  SecondNameAr: string
  ThirdNameAr: string
  FamilyNameAr: string
  FirstNameEn: string
  SecondNameEn: string
  ThirdNameEn: string
  FamilyNameEn: string
  Gender: string
  IDExpiryDate: string
}
export type IDTypeRule = { Code?: string; Images?: { isFront: boolean; isBack: boolean } }
export type NationalityRule = {
  code: string
  nameFieldCount: number
  language: { isArabic: boolean; isEnglish: boolean }
  expiryDate: boolean
}

/** The classic registration, filled by its screens in turn. */
export type RegistrationForm = Partial<{
  wallet_number: string
  verificationCode: string
  Nationality: LookupItem
  IDType: LookupItem
  IDTypeRules: IDTypeRule
  NationalityRules: NationalityRule
  PersonalInformation: {
    JoInfo?: {
      CardFrontSideInfo?: CardFrontSideInfo
      CardFrontSideImage?: Photo
      CardBackSideInfo?: CardBackSideInfo
      CardBackSideImage?: Photo
      isCSPDDown?: boolean
      CSPDDataInfo?: CSPDDataInfo | null
    }
    nonJoInfo?: Partial<{
      nationalNumber: string
      passportNumber: string
      passportExpiry: string
      documentNumber: string
      documentExpiry: string
      firstNameAr: string
      secondNameAr: string
      thirdNameAr: string
      familyNameAr: string
      firstNameEn: string
      secondNameEn: string
      thirdNameEn: string
      familyNameEn: string
      gender: string
    }>
  }
  additionalInformation: {
    dateOfBirth: string
    placeOfBirth: string
    placeOfResidency: string
    reasonOfResidency: string
    addressCity: string
    addressNeighborhood: string
    /** "0" no, "1" yes */
    isPEP: string
    politicalRepresentative: string
  }
  workingInfo: {
    workAddressCity: string
    workAddressNeighborhood: string
    bankAccount: string
    purposeOfUsingVoza: string
    natureOfWork: string
    jobTitle: string
    referralCode: string
    email: string
    language: string
    otherNumber: string
  }
  cliq: { IsCliqTCAgreed: string; AddCliqService: string; alias: string }
  referenceId: string
  livenessInformation: {
    SelfieLiveImage?: Photo
    RecordingVideo?: Recording
    RecordedVideoUrl?: string
  }
  /** Paths on the server. */
  attachments: {
    frontIdSideUrl?: string
    backIdSideUrl?: string
    selfieLive?: string
    cardSelfie?: string
    selfieImageUrl?: string
  }
  FaceMatchingResult: Record<string, unknown>
}>

/** New pictures for a registration that was sent back, as far as they are asked for. */
const emptyResubmission = {
  cardImages: {} as { front?: Picture; back?: Picture },
  additionalImage: undefined as Picture | undefined,
  RecordingVideo: undefined as { uri: string } | undefined,
}
export type RejectedRegistrationForm = typeof emptyResubmission

type KycRecordField =
  | 'NationalNumber'
  | 'PassportNumber'
  | 'PassportExpiry'
  | 'idExpiryDate'
  | 'idenCard'
  | 'FirstNameAr'
  | 'SecondNameAr'
  | 'ThirdNameAr'
  | 'LastNameAr'
  | 'FirstNameEn'
  | 'SecondNameEn'
  | 'ThirdNameEn'
  | 'LastNameEn'
  | 'gender'
  | 'email'
  | 'otherNumber'
  | 'dateOfBirth'
  | 'jobTitle'
  | 'workNature'
  | 'purposeOfUseRudaza'
  | 'reasonForResidence'
  | 'PlaceofBirth'
  | 'city'
  | 'address'
  | 'workAddressCity'
  | 'workAddress'
  | 'RESIDANCY'
  | 'hasBankAccount'
  | 'PEP'

/** The classic update of a holder's record: its fields as the server knows them, and new papers. */
export type UpdateKYCForm = Partial<Record<KycRecordField, string>> &
  Partial<{
    /** By field name; `TAKESELFI` asks for a selfie. */
    RequiredFields: Record<string, boolean>
    Rules: {
      NationalityRules?: NationalityRule
      IDTypeRules?: IDTypeRule
      Nationality?: LookupItem
      IDType?: LookupItem
    }
    SpecialData: {
      JoInfo?: {
        CardFrontSideInfo?: CardFrontSideInfo
        CardFrontSideImage?: Photo
        CardBackSideInfo?: CardBackSideInfo
        CardBackSideImage?: Photo
        cspdDataInfo?: CSPDDataInfo | null
      }
      NonJoInfo?: { DocumentFront?: Photo; DocumentBack?: Photo }
      LivenessInformation?: {
        SelfieLiveImage?: Photo
        RecordingVideo?: Recording
        RecordedVideoUrl?: string
      }
      Attachments?: {
        FrontIdSideUrl?: string
        BackIdSideUrl?: string
        SelfieImageUrl?: string
        SelfieLive?: string
        CardSelfie?: string
      }
      FaceMatchingResult?: Record<string, unknown>
    }
  }>

/** The body of the classic update, sent as it stands. */
const emptyKycBody = {
  coimagepath: '',
  dateOfBirth: '',
  documentExpiry: '',
  documentNumber: '',
  firstNameAR: '',
  secondNameAR: '',
  thirdNameAR: '',
  lastNameAR: '',
  firstNameEN: '',
  secondNameEN: '',
  thirdNameEN: '',
  lastNameEN: '',
  gender: '1',
  hasBankAccount: '',
  idimagepath: '',
  idbkimagepath: '',
  jobTitle: '',
  nationalNumber: '',
  natureOfWork: '',
  otherTelNumber: '',
  pep: '',
  passportNumber: '',
  placeOfBirth: '',
  reasonOfResidancy: '',
  requestNum: '',
  residancy: '',
  addressCity: '',
  addressStreet: '',
  email: '',
  purpousOfVQ: '',
  purpousofvqOther: '',
  workAdress: '',
  workAdressCity: '',
  languageID: '',
}
export type KycBody = typeof emptyKycBody

export const fillRegistrationForm = fillSlice(
  'RegistrationForm',
  'registrationForm/fillRegistrationForm',
  'registrationForm',
  {} as RegistrationForm,
  {},
)
export const fillRejectedRegistrationForm = fillSlice(
  'rejectedRegistration',
  'rejectedRegistrationForm/fillRejectedRegistrationForm',
  'rejectedRegistrationForm',
  emptyResubmission,
  emptyResubmission,
)
export const fillUpdateKYC = fillSlice(
  'UpdateKYCForm',
  'updateKYC/fillUpdateKYC',
  'updateKYC',
  {} as UpdateKYCForm,
  {},
)
export const fillKYCFormSave = fillSlice(
  'kycFormSave',
  'updateKYC/fillKYCFormSave',
  'kycFormSave',
  emptyKycBody,
  emptyKycBody,
)
