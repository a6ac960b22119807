import type { Picture } from '../platform/pictures/types'
import type { LookupItem } from '../services/lookups'
import type { RegistryRecord } from '../services/registration'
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

/** Everything that somebody types and photographs on the earlier way to a wallet. It stays in memory. */
const emptyClassicRegistration = {
  wallet_number: '',
  /** The number was proven with it. */
  verificationCode: '',
  password: '',
  Nationality: null as LookupItem | null,
  IDType: null as LookupItem | null,

  /** The two sides of the national ID card, or of another document. */
  CardFrontSideImage: undefined as Picture | undefined,
  CardBackSideImage: undefined as Picture | undefined,
  /** What the civil registry says of the card's holder: null while it is down. */
  CSPDDataInfo: null as RegistryRecord | null,
  /** What stands on the papers. For a national ID card the client fills it in. */
  PersonalInformation: {
    nationalNumber: '',
    passportNumber: '',
    passportExpiry: '',
    documentNumber: '',
    documentExpiry: '',
    firstNameAr: '',
    secondNameAr: '',
    thirdNameAr: '',
    familyNameAr: '',
    firstNameEn: '',
    secondNameEn: '',
    thirdNameEn: '',
    familyNameEn: '',
    /** "1" male, "2" female */
    gender: '',
  },

  SelfieLiveImage: undefined as Picture | undefined,
  RecordingVideo: undefined as { uri: string } | undefined,
  /** Paths on the server. */
  attachments: {
    frontIdSideUrl: '',
    backIdSideUrl: '',
    selfieLive: '',
    /** The face on the card. */
    cardSelfie: '',
    selfieVideo: '',
  },

  additionalInformation: {
    dateOfBirth: '',
    placeOfBirth: '',
    placeOfResidency: '',
    reasonOfResidency: '',
    addressCity: '',
    addressNeighborhood: '',
    /** "1" yes, "0" no */
    isPEP: '',
    politicalRepresentative: '',
  },
  workingInfo: {
    natureOfWork: null as LookupItem | null,
    jobTitle: '',
    workAddressCity: '',
    workAddressNeighborhood: '',
    /** "1" yes, "0" no */
    bankAccount: '',
    purposeOfUsingVoza: '',
    email: '',
    otherNumber: '',
    /** "1" English, "2" Arabic */
    language: '',
    referralCode: '',
  },
  /** The server has the registration under it. The wallet may be there as well. */
  referenceId: '',
  cliq: { isAgreed: false, aliasType: '' as '' | 'Mobile Type' | 'Alias', alias: '' },
  /** Came by SMS, to set the PIN with. */
  PIN_OTP: '',
}
export type RegistrationForm = typeof emptyClassicRegistration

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
  emptyClassicRegistration,
  emptyClassicRegistration,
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
