import type { PickedFile } from '../platform/picker/types'
import type { RequiredFieldsKYC } from '../services/kycInquiry'
import { fillRegistrationFlowForm } from './registration'
import { fillSlice } from './slices'

const registration = fillRegistrationFlowForm.empty

/** A question of a registration that starts with an answer there, and without one here. */
export const UNANSWERED = 0

/**
 * An update of the holder's record while it is filled in. What registration asks too has the same members.
 * Countries and cities go by their ids.
 */
const emptyUpdate = {
  /** What the server holds of the holder, and which of it must be answered anew. */
  inquiry: null as RequiredFieldsKYC | null,

  nationality: registration.nationality,
  isResidance: registration.isResidance,
  permanentCountry: registration.permanentCountry,
  idType: registration.idType,
  additionalDocs: registration.additionalDocs,

  frontIdImage: registration.frontIdImage,
  backIdImage: registration.backIdImage,
  additionalDocfrontIdImage: registration.additionalDocfrontIdImage,
  backIdText: registration.backIdText,
  /** Whose the scanned card is, as the civil registry knows them. */
  cspdInfo: registration.cspdInfo,
  selfiImage: registration.selfiImage,
  selfiVedio: registration.selfiVedio,
  /** Where the pictures and the video lie on the server. */
  paths: {
    frontIdImage: '',
    backIdImage: '',
    OtherDoc_IMGFRNT_PATH: '',
    SmileImage: '',
    SelfiVideo: '',
  },

  /** By the server's names. Dates are "DD/MM/YYYY"; the gender is "1" male or "2" female. */
  identity: {
    FirstNameEn: '',
    SecondNameEn: '',
    ThirdNameEn: '',
    LastNameEn: '',
    FirstNameAr: '',
    SecondNameAr: '',
    ThirdNameAr: '',
    LastNameAr: '',
    MotherName: '',
    gender: '',
    dateOfBirth: '',
    PassportNumber: '',
    PersonalNumber: '',
    idExpiryDate: '',
  },
  customerAddress: { ...registration.customerAddress, country: '107' },
  homePosition: registration.homePosition,
  workInfo: { ...registration.workInfo, isWorking: UNANSWERED, isOwner: UNANSWERED },
  workAddress: registration.workAddress,
  incomeInfo: { ...registration.incomeInfo, hasOtherIncome: UNANSWERED },

  extraDocs: [] as PickedFile[],
  /** Where they lie on the server, in their order. */
  extraPaths: [] as string[],
  additionalInfo: {
    ...registration.additionalInfo,
    hasOtherNationality: UNANSWERED,
    hasPolitical: UNANSWERED,
  },
  placeOfBirth: registration.placeOfBirth,
  otherNationality: registration.otherNationality,
  PEPDesc: registration.PEPDesc,
}
export type UpdateKycFlowForm = typeof emptyUpdate

export const fillUpdateKycFlowForm = fillSlice(
  'UpdateKycFlowForm',
  'UpdateKycFlow/fillUpdateKycFlowForm',
  'UpdateKycFlowForm',
  emptyUpdate,
  emptyUpdate,
)
