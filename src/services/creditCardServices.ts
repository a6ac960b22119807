import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  nonEmptyText,
  flag,
  fils,
  mapped,
  or,
  record,
  required,
  rows,
  optionalText,
  type ReadBy,
} from './core/read'
import { lookupItem } from './lookups'

const ownRequest = record({
  /** "2": the holder may apply. */
  ccreqstatus: optionalText,
  ccreqstatusDesc: optionalText,
})
/**
 * The status of the holder's application. Null means that there is none and that the holder may
 * apply.
 */
export const requestInfo = (value: unknown) => (value == null ? null : ownRequest(value))

/** Any reply without a record means that the holder may apply, whatever its code is. */
export const getCreditCardRequestInfo = shows(
  ['creditCardRequest'],
  privateService(
    'VQ_CC_GetRequestsInfo',
    'TL',
    [],
    mapped(record({ Data: requestInfo }), ({ Data }) => Data),
    { isFlat: true, mayBeEmpty: true },
  ),
)

/**
 * The details of the holder's application. Any reply without a status means that there is none. An empty reply
 * doesn't: the holder would apply twice.
 */
const requestStatus = record({
  /** "Under Review", "Rejected", "Approved" */
  Status: optionalText,
  /** Whether a rejected holder may apply again. */
  CanRequestCCAfter30Days: or(flag, false),
  /** "M/D/YYYY h:mm:ss A" */
  SubmitDate: optionalText,
  CardType: optionalText,
  CardLimit: optionalText,
})
export type CreditCardRequestStatus = ReadBy<typeof requestStatus>

export const VQ_CC_GetRequestStatus = shows(
  ['creditCardRequest'],
  privateService('VQ_CC_GetRequestStatus', 'T', ['LanguageID'], requestStatus, { isFlat: true }),
)

const lookup = (apiName: string) =>
  privateService(apiName, 'TL', [], rows(lookupItem), { success: 'data' })

// The lists of the application form.
export const getCardTypes = lookup('VQ_CC_GetCardType')
export const getContractTypes = lookup('VQ_CC_GetContractType')
export const getDeliveryMethods = lookup('VQ_CC_GetDeliveryMethods')
export const getEducationalLevels = lookup('VQ_CC_GetEducationallevel')
export const getEmploymentLevels = lookup('VQ_CC_GetEmploymentLevel')
export const getMaritalStatuses = lookup('VQ_CC_GetMaritalStatus')
export const getMonthlyPayments = lookup('VQ_CC_GetMonthlyPaymnet')
export const getWorkSectors = lookup('VQ_CC_GetWorkSector')
export const getVozaShops = lookup('VQ_GetVozaShops')

const lookupIn = (apiName: string, success: 'one' | 'data' = 'data') =>
  privateService(apiName, 'T', ['LanguageID'], rows(lookupItem), { success })

/** Value "10000" stands for a company that is not in the list. */
export const getCompanies = lookupIn('VQ_CC_GetAListCompany')
export const getEmploymentStatuses = lookupIn('VQ_CC_GetEmpStatusTypes', 'one')
export const getDoctorTypes = lookupIn('VQ_CC_GetDoctorTypes')
export const getUniversities = lookupIn('VQ_CC_GetUniversityNames')
export const getSocialMedia = lookupIn('VQ_CC_GetSocialMediaTypes')
export const getAcademicYears = lookup('VQ_CC_GetEmpAcademicYearTypes')

/** A card that the holder may apply for. */
const eligibleCardOffer = record({
  /** "1" World, "2" Platinum, "3" Standard */
  CardIDType: nonEmptyText,
  MinLimit: fils,
  MaxLimit: fils,
  /** The parameters of the submission that need a document. */
  RequiredAttachments: or(rows(nonEmptyText), []),
  /** Reduces the fees. */
  IsVozaWhiteListed: or(flag, false),
})
export type EligibleCardOffer = ReadBy<typeof eligibleCardOffer>

/** The cards that the holder may apply for. When there are none, the list is empty or the code 0 refuses. */
export const VQ_CC_GetEligibleCardsInfo = privateService(
  'VQ_CC_GetEligibleCardsInfo',
  'T',
  [
    'EmploymentStatus',
    'MonthlySalary',
    'CompanyName',
    'CompanyEstablishmentDate',
    'DoctorType',
    'ProfessionalLicenseDate',
    'UniversityName',
    'AcadmicYear',
    'LanguageID',
  ],
  required(rows(eligibleCardOffer)),
  { success: 'one' },
)

/** Applies for a credit card. */
export const VQ_CC_SubmitCCRequestV1 = changes(
  ['creditCardRequest', 'cards'],
  privateService(
    'VQ_CC_SubmitCCRequestV1',
    'T',
    [
      'OtherCompanyName',
      'EmploymentStatus',
      'AddressCity',
      'AddressStreet',
      'Area',
      'CompanyName',
      'monthlySalary',
      'ImgSalarySlipPath',
      'ImgSocialSecurityReportPath',
      'ImgTradeCertPath',
      'SOAPath',
      'ImgProfessionCertPath',
      'CompanyEstablishmentDate',
      'DoctorType',
      'ProfessionalLicenseDate',
      'UniversityName',
      'AcademicYear',
      'CardType',
      'Cardlimit',
      'CertificateOfPractice',
      'ClinicRentContract',
      'StudentCertificate',
      'StudentID',
      'ReferralTypeID',
      'ReferralCode',
      'ReferralMobileNumber',
      'DeviceId',
      'DeviceName',
      'AuthType',
      'LanguageID',
    ],
    undefined,
    { success: 'one' },
  ),
)

/**
 * Submits the classic application for a credit card. Answers are sent as the codes that the service
 * expects.
 */
export const VQ_CC_SubmitCCRequest = changes(
  ['creditCardRequest'],
  privateService(
    'VQ_CC_SubmitCCRequest',
    'TL',
    [
      'CardType',
      'monthlySalary',
      'AddressBuildingNumber',
      'AddressCity',
      'AddressStreet',
      'BankmonthlyCommitmentBal',
      'BankmonthlyCommitmentVal',
      'CCObligationLimit',
      'CCObligationVal',
      'Cardlimit',
      'CompanyName',
      'ContractType',
      'DeliveryShopID',
      'Educationallevel',
      'Email',
      'EmploymentLevel',
      'ExperinceYears',
      'FirstNameEng',
      'HaveCCObligation',
      'ImgProfessionCertPath',
      'ImgSalarySlipPath',
      'ImgSocialSecurityReportPath',
      'ImgTradeCertPath',
      'IsActualBeneficiary',
      'Language',
      'LastNameEng',
      'MaritalStatus',
      'NumberOfDependents',
      'OtherMonthlyDeductions',
      'OtherTelNumber',
      'SOAPath',
      'SecNameEng',
      'ThirdNameEng',
      'TimeAtCurrBusiness',
      'WorkAddressBuildingNumber',
      'WorkAddressStreet',
      'WorkAdressCity',
      'WorkNature',
      'WorkSector',
      'deliverymethod',
      'haveBankCommitments',
      'isvqauthrized',
      'monthlyminpayment',
      'ReferralTypeID',
      'ReferralCode',
      'ReferralMobileNumber',
    ],
    undefined,
    { success: 'one' },
  ),
)
