import { device } from '../../../platform/device'
import type { CreditCardApplicationForm, DocumentName } from '../../../store/flowForms'
import { plainDinars } from '../../../utils/amounts'
import { readDate } from '../../../utils/dates'
import { documentNames } from './documents'

const sentDay = (day: string) => readDate(day)?.result.format('YYYY-MM-DD')

/** What the offers depend on, as both services name it. */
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

/** All of them are sent, those that nobody asked for as empty texts. */
const pathsOf = ({ paths }: CreditCardApplicationForm) =>
  Object.fromEntries(documentNames.map((name) => [name, paths[name]])) as Record<
    DocumentName,
    string | undefined
  >

/** The application as the server takes it, from the answers that the applicant's way has asked for. */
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
