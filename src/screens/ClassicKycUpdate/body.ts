import type { UpdateKYCForm } from '../../store/classicForms'
import { hasNationalId, hasPassport } from '../ClassicRegistration/asked/papers'
import { isWorking } from '../ClassicRegistration/asked/work'
import { fieldOf } from './pages'

/** The holder's record as the earlier update sends it: what was corrected, and the rest as it was. */
export function bodyOf(update: UpdateKYCForm): Record<string, string> {
  const { PersonalInformation: person, additionalInformation: more, workingInfo: work } = update
  const isNational = hasNationalId(update)
  const nature = work.natureOfWork
  // Who doesn't work says so in every field.
  const ofWork = (answer = '') => (nature && !isWorking(update) ? nature.Value : answer)
  // A new passport has a new number; the record knows it as that of the document, too.
  const isNewPassport = person.passportNumber !== fieldOf(update, 'PassportNumber')?.Value
  const { attachments: sent } = update
  return {
    // An update without new photos has no paths of any.
    ...(sent.selfieVideo && {
      coimagepath: sent.selfieVideo,
      idimagepath: sent.frontIdSideUrl,
      idbkimagepath: sent.backIdSideUrl,
    }),
    nationalNumber: person.nationalNumber,
    passportNumber: person.passportNumber,
    documentNumber:
      hasPassport(update) && isNewPassport ? person.passportNumber : person.documentNumber,
    documentExpiry: isNational
      ? person.documentExpiry
      : person.passportExpiry || person.documentExpiry,
    firstNameAR: person.firstNameAr,
    secondNameAR: person.secondNameAr,
    thirdNameAR: person.thirdNameAr,
    lastNameAR: person.familyNameAr,
    firstNameEN: person.firstNameEn,
    secondNameEN: person.secondNameEn,
    thirdNameEN: person.thirdNameEn,
    lastNameEN: person.familyNameEn,
    gender: person.gender,
    dateOfBirth: more.dateOfBirth,
    placeOfBirth: more.placeOfBirth,
    residancy: more.placeOfResidency, // the server's spelling, here and below
    reasonOfResidancy: more.reasonOfResidency,
    addressCity: more.addressCity,
    addressStreet: more.addressNeighborhood,
    pep: more.isPEP === '1' ? more.politicalRepresentative : more.isPEP,
    natureOfWork: ofWork(nature?.Txt),
    jobTitle: ofWork(work.jobTitle),
    workAdressCity: ofWork(work.workAddressCity),
    workAdress: ofWork(work.workAddressNeighborhood),
    hasBankAccount: work.bankAccount,
    purpousOfVQ: work.purposeOfUsingVoza,
    purpousofvqOther: '',
    email: work.email,
    otherTelNumber: work.otherNumber,
    requestNum: update.inquiry?.RequestNum ?? '',
    languageID: '1',
  }
}
