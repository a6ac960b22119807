import type { Position } from '../platform/location/types'
import type { Picture } from '../platform/pictures/types'
import type { RegistryRecord } from '../services/registration'
import type { LookupOption } from './RegistrationLookupsAPI'
import { fillSlice } from './slices'

/** Countries and cities are stored by their English names, which the server expects. */
const emptyAddress = {
  country: '',
  city: '',
  street: '',
  buildingNumber: '',
  apartmentNumber: '',
}

/** The text on the back of an identity card. All dates in this file are "DD/MM/YYYY". */
export type CardReading = { birthOfDate: string; CardIdNumber: string; NationalNumber: string }

/** The answers yes and no in the form. */
export const YES = 1
export const NO = 2

/**
 * Everything that an applicant types and photographs in the registration. It is kept in memory
 * only.
 */
const emptyRegistration = {
  /** Ten digits, "07…". */
  wallet_number: '',
  /**
   * The mobile number that was verified, and the SMS code for it. All members below belong to its
   * holder.
   */
  provenNumber: '',
  otp: '',
  password: '',

  nationality: null as LookupOption | null,
  /** "1" lives in Jordan, "0" elsewhere. */
  isResidance: '1',
  permanentCountry: '',
  idType: null as LookupOption | null,
  additionalDocs: null as LookupOption | null,

  frontIdImage: null as Picture | null,
  backIdImage: null as Picture | null,
  additionalDocfrontIdImage: null as Picture | null,
  backIdText: null as CardReading | null,
  /**
   * The civil registry's record of the card's holder: null when there is none, undefined before the
   * registry was asked.
   */
  cspdInfo: undefined as RegistryRecord | null | undefined,
  /** The registry was down when it was asked about the card. */
  isRegistryDown: false,
  selfiImage: null as Picture | null,
  selfiVedio: null as { uri: string } | null,
  /** Paths on the server. */
  attachments: {
    idFrontImage: '',
    idBackImage: '',
    selfieVideo: '',
    selfieImage: '',
    addFrontImg: '',
  },

  /** Typed by applicants without a record in the civil registry. */
  personalInfo: {
    firstNameEn: '',
    secondNameEn: '',
    thirdNameEn: '',
    familyNameEn: '',
    firstNameAr: '',
    secondNameAr: '',
    thirdNameAr: '',
    familyNameAr: '',
    /** "1" male, "2" female */
    gender: '',
    dateOfBirth: '',
    idNumber: '',
    /** The number of the document, also of a passport. */
    documentNumber: '',
    personalNumber: '',
    expiryDate: '',
  },
  customerAddress: { ...emptyAddress, country: 'Jordan' },
  /** The position of the address on the map. */
  homePosition: null as Position | null,
  /** The address of an applicant who lives abroad. */
  permanentAddress: emptyAddress,
  workInfo: {
    isWorking: YES,
    workNature: null as LookupOption | null,
    companyName: '',
    jobTitle: '',
    isOwner: NO,
    CorpOwnerOrPartnerName: '',
    /** These two are for applicants who do not work. */
    incomeSource: '',
    grossIncome: '',
  },
  workAddress: emptyAddress,
  incomeInfo: { grossIncome: '', hasOtherIncome: NO, sourceIncome: '' },
  additionalInfo: {
    usingPurpose: null as LookupOption | null,
    hasOtherNationality: NO,
    hasPolitical: NO,
    isRealBeneficiary: YES,
    isAgree: false,
  },
  placeOfBirth: null as LookupOption | null,
  otherNationality: null as LookupOption | null,
  /** The id of a political position. */
  PEPDesc: '',
  ReferralCode: '',

  /** The server's reference of the registration. The wallet may exist already as well. */
  registrationID: '',
  /** The SMS code that is needed to set the PIN. */
  pinOtp: '',
}
export type RegistrationFlowForm = typeof emptyRegistration

export const fillRegistrationFlowForm = fillSlice(
  'RegistrationFlowForm',
  'registrationFlow/fillRegistrationFlowForm',
  'RegistrationFlowForm',
  emptyRegistration,
  emptyRegistration,
)
