import type { Picture } from '../platform/pictures/types'
import type { RequiredFieldsKYC } from '../services/kycInquiry'
import type { LookupItem } from '../services/lookups'
import type { RegistryRecord } from '../services/registration'
import { fillSlice } from './slices'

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

/** The earlier update of a holder's record: what registration asks, with what the server has of it. */
const emptyKycUpdate = { ...emptyClassicRegistration, inquiry: null as RequiredFieldsKYC | null }
export type UpdateKYCForm = typeof emptyKycUpdate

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
  emptyKycUpdate,
  emptyKycUpdate,
)
