import type { RequestCreditCardForm } from '../../../store/flowForms'
import type { UserSettings } from '../../../store/accountSlices'
import { OTHER_COMPANY } from './pages'

/** Builds the request. The server expects a certain text for each question that wasn't asked. */
export function requestOf(
  form: RequestCreditCardForm,
  holder: UserSettings,
  [ImgSocialSecurityReportPath, ImgSalarySlipPath]: readonly [string, string],
) {
  const { companyName, eventType } = form
  const city = form.workCity?.CityDesc
  const isYes = (answer: { Value: string } | null) => (answer?.Value === '1' ? '1' : '0')
  return {
    CardType: form.CardType,
    monthlySalary: form.monthlySalary,
    Cardlimit: form.CardLimit,
    AddressCity: city,
    AddressStreet: form.streetName,
    AddressBuildingNumber: form.buildingNumber,
    WorkAdressCity: city,
    WorkAddressStreet: form.streetName,
    WorkAddressBuildingNumber: form.buildingNumber,
    haveBankCommitments: isYes(form.haveBankCommitments),
    BankmonthlyCommitmentVal: form.bankPayment || '0',
    BankmonthlyCommitmentBal: form.bankBalance || '0',
    HaveCCObligation: isYes(form.haveCreditCard),
    CCObligationVal: form.cardPayment || '0',
    CCObligationLimit: form.cardPayment || '0',
    OtherMonthlyDeductions: form.otherPayment || '0',
    CompanyName: companyName?.Value === OTHER_COMPANY ? form.companyNameOther : companyName?.Txt,
    ContractType: form.contractType?.Value,
    Educationallevel: form.educationalLevel?.Value,
    EmploymentLevel: form.employmentLevel?.Value,
    ExperinceYears: form.experience?.Value,
    MaritalStatus: form.maritalStatus?.Value,
    NumberOfDependents: form.numberOfChildren?.Value,
    WorkNature: form.workIndustry?.Value,
    WorkSector: form.workSector?.Value,
    deliverymethod: form.deliveryMethod?.Value,
    DeliveryShopID: form.deliveryShop?.Value ?? '1',
    Email: form.email,
    FirstNameEng: holder.firstNameEng,
    SecNameEng: holder.secondNameEng,
    ThirdNameEng: holder.thirdNameEng,
    LastNameEng: holder.lastNameEng,
    ImgSalarySlipPath,
    ImgSocialSecurityReportPath,
    ImgProfessionCertPath: 'NA',
    ImgTradeCertPath: 'NA',
    SOAPath: '',
    IsActualBeneficiary: '0',
    Language: 'English',
    OtherTelNumber: '',
    TimeAtCurrBusiness: 'Now',
    isvqauthrized: '1',
    monthlyminpayment: '5',
    ReferralTypeID: eventType === '3' ? '' : eventType,
    ReferralCode: form.event,
    ReferralMobileNumber: form.mobileNumber,
  }
}
