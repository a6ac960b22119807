import type { Picture } from '../platform/pictures/types'
import type { RequiredFieldsKYC } from '../services/kycInquiry'
import type { LookupItem } from '../services/lookups'
import type { RegistryRecord } from '../services/registration'
import { fillSlice } from './slices'

const emptyVideo = {
  RecordingVideo: undefined as { uri: string } | undefined,
  /** The video that was refused together with the documents' photos. A new photo clears it. */
  refusedVideo: undefined as { uri: string } | undefined,
}

/**
 * Everything that an applicant types and photographs in the classic registration. It is kept in
 * memory only.
 */
const emptyClassicRegistration = {
  wallet_number: '',
  /** The SMS code that verified the number. */
  verificationCode: '',
  password: '',
  Nationality: null as LookupItem | null,
  IDType: null as LookupItem | null,

  /** The two sides of the national ID card, or of another document. */
  CardFrontSideImage: undefined as Picture | undefined,
  CardBackSideImage: undefined as Picture | undefined,
  /** The civil registry's record of the card's holder; null while the registry is down. */
  CSPDDataInfo: null as RegistryRecord | null,
  /** The data on the documents. For a national ID card the client fills it in. */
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
  ...emptyVideo,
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
  /** The server's id of the submitted registration, with which its wallet is opened. */
  referenceId: '',
  cliq: { isAgreed: false, aliasType: '' as '' | 'Mobile Type' | 'Alias', alias: '' },
  /** The SMS code that authorises the PIN. */
  PIN_OTP: '',
}
export type RegistrationForm = typeof emptyClassicRegistration

/** The new pictures that a rejected registration needs. */
const emptyResubmission = {
  cardImages: {} as { front?: Picture; back?: Picture },
  additionalImage: undefined as Picture | undefined,
  ...emptyVideo,
}
export type RejectedRegistrationForm = typeof emptyResubmission

/**
 * The classic update of a holder's data: the form of the registration, with the data that the
 * server has.
 */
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
