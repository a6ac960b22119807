import type { DocumentName } from '../../../store/flowForms'

/**
 * The papers that an applicant may be asked for, in the order in which they are sent, each with a part of
 * the name under which the server stores it.
 */
export const uploadNames: Record<DocumentName, string> = {
  ClinicRentContract: '_ClinicRentContract',
  CertificateOfPractice: '_CertificateOfPractice',
  ImgSocialSecurityReportPath: '_securityReport',
  ImgSalarySlipPath: '_salarySlip',
  ImgTradeCertPath: '_commercialRegister',
  SOAPath: '_statementOfAccount',
  ImgProfessionCertPath: '_occupationalLicense',
  StudentCertificate: '_StudentCertificate',
  StudentID: '_StudentID',
}

export const documentNames = Object.keys(uploadNames) as DocumentName[]
