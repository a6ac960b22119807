import type { PickedFile } from '../platform/picker/types'
import type { RequiredFieldsKYC } from '../services/kycInquiry'
import { fillRegistrationFlowForm } from './registration'
import { fillSlice } from './slices'

const registration = fillRegistrationFlowForm.empty

/** The initial value of questions that have a default answer in the registration, but none in an update. */
export const UNANSWERED = 0

/**
 * The form of an update of the holder's data. Questions that the registration asks too have the
 * same members. Countries and cities are stored by their ids.
 */
const emptyUpdate = {
  /** The data that the server has of the holder, and which of it must be updated. */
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
  /** The civil registry's record of the scanned card's holder. */
  cspdInfo: registration.cspdInfo,
  selfiImage: registration.selfiImage,
  selfiVedio: registration.selfiVedio,
  /** The paths of the pictures and the video on the server. */
  paths: {
    frontIdImage: '',
    backIdImage: '',
    OtherDoc_IMGFRNT_PATH: '',
    SmileImage: '',
    SelfiVideo: '',
  },

  /**
   * Named like the server's parameters. Dates are "DD/MM/YYYY"; the gender is "1" male or "2"
   * female.
   */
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
  /** The paths of `extraDocs` on the server, in the same order. */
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
