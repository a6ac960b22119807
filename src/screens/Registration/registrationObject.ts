import { EncryptData } from '../../services/core/encryption'
import { settings } from '../../settings'
import { NO, YES, type RegistrationFlowForm } from '../../store/registration'
import { toFils } from '../../utils/amounts'
import { idTypes } from '../../utils/idTypes'
import { JORDAN } from './asked/papers'
import { isWorking } from './asked/work'

const bit = (answer: number) => (answer === YES ? '1' : '0')

/** The server takes incomes in whole dinars: decimals are cut off. */
const dinars = (income: string) => Math.trunc((toFils(income) || 0) / 1000)

/** The birth date, "DD/MM/YYYY", and the ID number by which the server verifies an applicant. */
export function identityOf({ cspdInfo, backIdText, personalInfo, idType }: RegistrationFlowForm) {
  const isNational = idType?.id === idTypes.nationalId
  if (cspdInfo && backIdText)
    return {
      BirthDate: backIdText.birthOfDate,
      IdValue: isNational ? backIdText.NationalNumber : backIdText.CardIdNumber,
    }
  const { dateOfBirth, idNumber, documentNumber } = personalInfo
  return { BirthDate: dateOfBirth, IdValue: isNational ? idNumber : documentNumber }
}

/** Names, birth date and document data, from the civil registry or as typed. */
function personOf({ cspdInfo, backIdText, personalInfo: typed, idType }: RegistrationFlowForm) {
  const { documentNumber, idNumber } = typed
  return {
    firstNameFront: cspdInfo?.FirstNameEn || typed.firstNameEn,
    secondNameFront: cspdInfo?.SecondNameEn || typed.secondNameEn,
    thirdNameFront: cspdInfo?.ThirdNameEn || typed.thirdNameEn,
    lastNameFront: cspdInfo?.FamilyNameEn || typed.familyNameEn,
    firstNameBack: cspdInfo?.FirstNameAr || typed.firstNameAr,
    secondNameBack: cspdInfo?.SecondNameAr || typed.secondNameAr,
    thirdNameBack: cspdInfo?.ThirdNameAr || typed.thirdNameAr,
    lastNameBack: cspdInfo?.FamilyNameAr || typed.familyNameAr,
    genderFront: cspdInfo?.Gender || typed.gender || '1',
    dateOfBirthFront: cspdInfo?.DateOfBirth || typed.dateOfBirth,
    expiryDateBack: cspdInfo?.IDExpiryDate || typed.expiryDate,
    ...(cspdInfo
      ? {
          nationalIDFront: backIdText?.NationalNumber,
          nationalIDBack: backIdText?.NationalNumber ?? '',
          idNumberBack: backIdText?.CardIdNumber,
        }
      : {
          nationalIDFront: documentNumber,
          nationalIDBack: idType?.id === idTypes.nationalId ? idNumber : documentNumber,
          idNumberBack: documentNumber,
        }),
  }
}

function workOf({ workInfo, workAddress, incomeInfo }: RegistrationFlowForm) {
  const works = isWorking({ workInfo })
  const income = dinars(works ? incomeInfo.grossIncome : workInfo.grossIncome)
  return {
    AnnualIncome: String(12 * income),
    GrossMonthlyIncome: String(income),
    CompanyName: workInfo.companyName,
    CorpOwnerOrPartnerName: workInfo.CorpOwnerOrPartnerName,
    IsCorpOwnerOrPartner: bit(workInfo.isOwner),
    HasOtherIncome: bit(incomeInfo.hasOtherIncome),
    OtherIncomeSource: works ? incomeInfo.sourceIncome : workInfo.incomeSource,
    Work_AddressApartment_Number: workAddress.apartmentNumber,
    Work_AddressBuilding_Num: workAddress.buildingNumber,
    Work_AddressCountry: workAddress.country,
    Work_AddressCity: workAddress.city,
    Work_AddressStreet: workAddress.street,
    WorkPlace: works ? workAddress.street : 'Unemployed',
  }
}

const purposeOf = ({ additionalInfo: { usingPurpose } }: RegistrationFlowForm) => ({
  PurposeCatDescAr: usingPurpose?.PurposeCatDescAr ?? '',
  PurposeCatDescEn: usingPurpose?.PurposeCatDescEn ?? '',
  PurposeCatID: usingPurpose?.PurposeCatID ?? '',
  PurposeDescAr: usingPurpose?.nameAr ?? '',
  PurposeDescEn: usingPurpose?.name ?? '',
  PurposeID: usingPurpose?.id ?? '0',
})

/** The request for a registration. `form` is the `answers` of `wayOf`, without hidden fields. */
export function GetRegistrationObject(form: RegistrationFlowForm) {
  const { wallet_number, nationality, cspdInfo, attachments, customerAddress } = form
  const { permanentAddress, personalInfo, workInfo, workAddress } = form
  const isResident = form.isResidance === '1'
  const purpose = purposeOf(form)
  return {
    ...personOf(form),
    ...workOf(form),
    walletID: EncryptData(wallet_number),
    verificationCode: EncryptData(form.otp),
    alias: '',
    isCliqTCAgreed: '1',
    addCliqService: '1',
    placeOfBirthFront: form.placeOfBirth?.id ?? '',
    motherNameFront: cspdInfo?.MotherName ?? '',
    MotherName: cspdInfo?.MotherName,
    placeAndRegistrationNumberBack: '',
    issueedPlaceBack: '',
    passportNumber: personalInfo.documentNumber,
    passportExpiry: personalInfo.expiryDate,
    isSetPin: false,
    isRegistered: false,
    isCSPDDown: !cspdInfo,
    registrationDate: '',
    idType: form.idType?.id,
    nationalityType: nationality?.id,
    isJor: nationality?.id === JORDAN,
    attachments: {
      ...attachments,
      idProfileImage: '',
      // The server wants the front of the ID again. `OtherDoc_IMGFRNT_PATH` has the other document.
      addFrontImg: attachments.idFrontImage,
      addBackImg: '',
    },
    deepFaceResult: null,
    additionalInformation: {
      email: `${wallet_number}@${settings.WalletMailDomain}`,
      otherMobileNumber: wallet_number,
      language: '1',
      addressCity: customerAddress.city,
      addressNeighboor: customerAddress.street,
      workAddressCity: workAddress.city,
      workAddressNeighbor: workAddress.street,
      reasonOfResidency: '1',
      isHaveBankAccount: true,
      purposeOfUsingRudaza: purpose.PurposeDescEn,
      natureOfWork: workInfo.workNature?.id ?? '',
      registrationCode: '',
      nationalityType: nationality?.id,
      placeOfResidency: isResident ? JORDAN : form.permanentCountry,
      isPEP: form.additionalInfo.hasPolitical !== NO,
      pepRepresentative: form.PEPDesc,
      jobTitle: workInfo.jobTitle,
    },
    cspdDataInfo: {
      firstNameAr: cspdInfo?.FirstNameAr ?? '',
      secondNameAr: cspdInfo?.SecondNameAr ?? '',
      thirdNameAr: cspdInfo?.ThirdNameAr ?? '',
      familyNameAr: cspdInfo?.FamilyNameAr ?? '',
      firstNameEn: cspdInfo?.FirstNameEn ?? '',
      secondNameEn: cspdInfo?.SecondNameEn ?? '',
      thirdNameEn: cspdInfo?.ThirdNameEn ?? '',
      familyNameEn: cspdInfo?.FamilyNameEn ?? '',
      profileImg: cspdInfo?.ProfileImg ?? '',
    },
    Address_Apartment_Number: customerAddress.apartmentNumber,
    Address_Building_Num: customerAddress.buildingNumber,
    Address_City: customerAddress.city,
    Address_Country: customerAddress.country,
    Address_Street: customerAddress.street,
    MilitaryID: '',
    OtherDoc_IMGBK_PATH: form.additionalDocs?.id ?? '',
    OtherDoc_IMGFRNT_PATH: attachments.addFrontImg,
    OtherNationality: form.otherNationality?.id ?? '',
    Perm_AddressApartment_Number: permanentAddress.apartmentNumber,
    Perm_AddressBuilding_Num: permanentAddress.buildingNumber,
    Perm_AddressCity: permanentAddress.city,
    Perm_AddressStreet: permanentAddress.street,
    Perm_AddressCountry: isResident ? 'Residance' : form.permanentCountry,
    PersonalNumber: personalInfo.personalNumber,
    WalletPurposesList: JSON.stringify([purpose]),
    ReferralCode: form.ReferralCode,
  }
}
