import type { Position } from '../platform/location/types'
import type { Picture } from '../platform/pictures/types'
import type { RegistryRecord } from '../services/registration'
import type { LookupOption } from './RegistrationLookupsAPI'
import { fillSlice } from './slices'

/** Countries and cities go by their English names, as the server wants them. */
const emptyAddress = {
  country: '',
  city: '',
  street: '',
  buildingNumber: '',
  apartmentNumber: '',
}

/** What the back of an identity card says. Dates are "DD/MM/YYYY" everywhere here. */
export type CardReading = { birthOfDate: string; CardIdNumber: string; NationalNumber: string }

/** Yes and no, as the questions of the form know them. */
export const YES = 1
export const NO = 2

/** Everything that somebody types and photographs to open a wallet. It stays in memory. */
const emptyRegistration = {
  /** Ten digits, "07…". */
  wallet_number: '',
  /** The number that was proven, and the code that did it. All that follows is of its holder. */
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
  /** What the civil registry says of the card's holder: null when it has no record, absent before. */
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

  /** Typed by those whom the registry doesn't know. */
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
    /** Also that of a passport. */
    documentNumber: '',
    personalNumber: '',
    expiryDate: '',
  },
  customerAddress: { ...emptyAddress, country: 'Jordan' },
  /** Where the map showed it. */
  homePosition: null as Position | null,
  /** Of somebody who lives abroad. */
  permanentAddress: emptyAddress,
  workInfo: {
    isWorking: YES,
    workNature: null as LookupOption | null,
    companyName: '',
    jobTitle: '',
    isOwner: NO,
    CorpOwnerOrPartnerName: '',
    /** These two are for those who don't work. */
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

  /** The server has the form under this reference. The wallet may be there as well. */
  registrationID: '',
  /** Came by SMS, to set the PIN with. */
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
