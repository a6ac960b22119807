import { encryptMembers } from '../../services/core/encryption'
import type { RegistrationForm } from '../../store/classicForms'
import { hasNationalId, isSyrianRefugee } from './asked/papers'
import { isWorking } from './asked/work'

/** What the server takes as expiry date of Syrian refugees' cards, which don't state one. */
const REFUGEE_EXPIRY = '01/01/2030'

/** The number that identifies the applicant, from whichever document there is. */
export const numberOf = (form: RegistrationForm) => {
  const { nationalNumber, documentNumber, passportNumber } = form.PersonalInformation
  return hasNationalId(form) ? nationalNumber : documentNumber || passportNumber
}

/** The identity that the server checks before it sends a code for the PIN. */
export const identityOf = (form: RegistrationForm) => ({
  BirthDate: form.additionalInformation.dateOfBirth,
  IdValue: numberOf(form),
})

/** The request for a registration. "Front" marks names in Latin letters, "Back" those in Arabic. */
export function ClassicRegistrationObject(form: RegistrationForm) {
  const { PersonalInformation: person, CSPDDataInfo, attachments } = form
  const { additionalInformation: more, workingInfo: work } = form
  const isNational = hasNationalId(form)
  const number = numberOf(form)
  const typedExpiry = person.documentExpiry || person.passportExpiry
  const expiry =
    CSPDDataInfo?.IDExpiryDate || (isSyrianRefugee(form) ? REFUGEE_EXPIRY : typedExpiry)
  const names = {
    FirstNameAr: person.firstNameAr,
    SecondNameAr: person.secondNameAr,
    ThirdNameAr: person.thirdNameAr,
    FamilyNameAr: person.familyNameAr,
    FirstNameEn: person.firstNameEn,
    SecondNameEn: person.secondNameEn,
    ThirdNameEn: person.thirdNameEn,
    FamilyNameEn: person.familyNameEn,
  }
  const { Value = '', Txt = '' } = work.natureOfWork ?? {}
  // Without work, the code for that goes into every field about work.
  const ofWork = (answer: string) => (isWorking(form) ? answer : Value)

  return {
    idType: form.IDType?.Value ?? '',
    alias: '',
    nationalityType: form.Nationality?.Value ?? '',
    ...encryptMembers({ walletID: form.wallet_number, verificationCode: form.verificationCode }),
    placeOfBirthFront: more.placeOfBirth,
    dateOfBirthFront: more.dateOfBirth,
    motherNameFront: 'Na',
    placeAndRegistrationNumberBack: '',
    issueedPlaceBack: 'Na', // the server's spelling
    passportNumber: person.passportNumber,
    passportExpiry: person.passportExpiry,
    isSetPin: false,
    isRegistered: false,
    attachments: {
      idFrontImage: attachments.frontIdSideUrl,
      idBackImage: attachments.backIdSideUrl,
      selfieImage: attachments.selfieLive,
      selfieVideo: attachments.selfieVideo,
      idProfileImage: attachments.cardSelfie,
    },
    // Results of a face comparison on the phone, which the client doesn't do.
    deepFaceResult: isNational ? {} : '0',
    additionalInformation: {
      email: work.email,
      language: work.language,
      otherMobileNumber: work.otherNumber,
      addressCity: more.addressCity,
      addressNeighboor: more.addressNeighborhood, // the server's spelling
      workAddressCity: ofWork(work.workAddressCity),
      workAddressNeighbor: ofWork(work.workAddressNeighborhood),
      reasonOfResidency: more.reasonOfResidency,
      isHaveBankAccount: work.bankAccount === '1',
      purposeOfUsingRudaza: work.purposeOfUsingVoza,
      natureOfWork: ofWork(Txt),
      registrationCode: work.referralCode,
      placeOfResidency: more.placeOfResidency,
      isPEP: more.isPEP === '1',
      pepRepresentative: more.politicalRepresentative,
      jobTitle: ofWork(work.jobTitle),
    },
    ...(isNational && { isCSPDDown: !CSPDDataInfo }),
    idNumberBack: isNational ? person.documentNumber : number,
    nationalIDFront: number,
    nationalIDBack: number,
    cspdDataInfo: {
      ...CSPDDataInfo,
      ...names,
      ...(isNational && { Gender: person.gender, IDExpiryDate: expiry }),
    },
    genderFront: person.gender,
    firstNameFront: person.firstNameEn,
    secondNameFront: person.secondNameEn,
    thirdNameFront: person.thirdNameEn,
    lastNameFront: person.familyNameEn,
    firstNameBack: person.firstNameAr,
    secondNameBack: person.secondNameAr,
    thirdNameBack: person.thirdNameAr,
    lastNameBack: person.familyNameAr,
    expiryDateBack: expiry,
  }
}
