import { device } from '../../../platform/device'
import type { CreditCardApplicationForm, DocumentName } from '../../../store/flowForms'
import { plainDinars } from '../../../utils/amounts'
import { readDate } from '../../../utils/dates'
import { documentNames } from './documents'

const sentDay = (day: string) => readDate(day)?.result.format('YYYY-MM-DD')

/** Members that the requests for offers and for the card have in common. */
const workOf = (form: CreditCardApplicationForm) => ({
  EmploymentStatus: form.employmentStatus,
  CompanyName: form.companyName?.Value,
  CompanyEstablishmentDate: sentDay(form.companyEstablishmentDate),
  DoctorType: form.doctorTypeData?.Value,
  ProfessionalLicenseDate: sentDay(form.licenseDoctorData),
  UniversityName: form.universityNameData?.Value,
})

export const offersQuestion = (form: CreditCardApplicationForm) => ({
  ...workOf(form),
  MonthlySalary: form.monthlySalary,
  AcadmicYear: form.academicYearData?.Value,
})

/** The request lists all documents. Those that weren't asked for are sent as empty texts. */
const pathsOf = ({ paths }: CreditCardApplicationForm) =>
  Object.fromEntries(documentNames.map((name) => [name, paths[name]])) as Record<
    DocumentName,
    string | undefined
  >

/** Builds the request from the answers to the questions that were asked. */
export const requestOf = async (form: CreditCardApplicationForm) => ({
  ...workOf(form),
  OtherCompanyName: form.companyNameOther,
  monthlySalary: form.monthlySalary,
  AcademicYear: form.academicYearData?.Value,
  AddressCity: form.city?.id,
  AddressStreet: form.street,
  Area: form.area,
  ...pathsOf(form),
  CardType: form.eligibleCard,
  Cardlimit: plainDinars(form.cardLimit),
  ReferralTypeID: form.ReferralTypeIDField,
  ReferralCode: form.ReferralCodeField?.Value,
  ReferralMobileNumber: form.ReferralMobileNumberField,
  DeviceId: await device.id(),
  DeviceName: device.ownName,
  AuthType: form.AuthType,
})
