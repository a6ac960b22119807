import type { UpdateKYCForm } from '../../store/classicForms'
import { hasNationalId, hasPassport } from '../ClassicRegistration/asked/papers'
import { isWorking } from '../ClassicRegistration/asked/work'
import { fieldOf } from './pages'

/** The request of the classic update: the whole record with its corrections. */
export function bodyOf(update: UpdateKYCForm): Record<string, string> {
  const { PersonalInformation: person, additionalInformation: more, workingInfo: work } = update
  const isNational = hasNationalId(update)
  const nature = work.natureOfWork
  // Without work, the code for that goes into every field about work.
  const ofWork = (answer = '') => (nature && !isWorking(update) ? nature.Value : answer)
  // The server also stores a passport's number as the document number.
  const isNewPassport = person.passportNumber !== fieldOf(update, 'PassportNumber')?.Value
  const { attachments: sent } = update
  return {
    // Without new photos, the paths are left out.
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
    languageID: isNational ? '' : '1',
  }
}
