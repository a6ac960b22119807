import type { DocumentName } from '../../../store/flowForms'

/**
 * The documents that an applicant may have to upload, in the order of the request. Each value is part of
 * the file's name on the server.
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
