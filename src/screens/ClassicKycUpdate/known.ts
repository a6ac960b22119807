import {
  getCities,
  getCountries,
  getNationalities,
  getWorkNatures,
  type LookupItem,
} from '../../services/lookups'
import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { fillUpdateKYC, type UpdateKYCForm } from '../../store/classicForms'
import type { Ask } from '../../shared/steps'
import { dayText, readDate } from '../../utils/dates'
import { idTypes } from '../../utils/idTypes'

/** The papers by the names that the holder's record has for them. */
const idTypeNames: Record<string, string> = {
  'Sons of Gaza Strip': idTypes.gazaStrip,
  'Sons of Jordanian Women': idTypes.sonsOfJordanianWomen,
  'Temporary Passport Number': idTypes.temporaryPassport,
  Refugees: idTypes.refugees,
  'National ID': idTypes.nationalId,
  'Passport ID': idTypes.passport,
}

/** The code of the holder's papers; those without a name of their own count as the first. */
export const idTypeOf = (name: string) => idTypeNames[name] ?? idTypes.gazaStrip

/** The row that the server means: "Sudan" is not "South Sudan", and nothing is no row. */
export function rowNamed<Row extends object>(
  rows: readonly Row[],
  show: keyof Row,
  stored: string,
) {
  const wanted = stored.trim().toLowerCase()
  const textOf = (row: Row) => String(row[show]).toLowerCase()
  const isIt = (row: Row) => textOf(row) === wanted || Object.values(row).includes(stored)
  return wanted ? (rows.find(isIt) ?? rows.find((row) => textOf(row).includes(wanted))) : undefined
}

/** "1" or "0", in all the ways in which the server writes it; nothing stays nothing. */
export function answerOf(stored: string) {
  const text = stored.trim().toLowerCase()
  return text && (['0', 'false', 'no'].includes(text) ? '0' : '1')
}

const dayOf = (stored: string) => {
  const date = readDate(stored)
  return date ? dayText(date.result) : ''
}

type Lists = {
  nationalities: LookupItem[]
  countries: LookupItem[]
  natures: LookupItem[]
  cities: { CityID: string; CityDesc: string }[]
}

/** The lists in which the server's words are found again. */
export async function askLists(ask: Ask): Promise<Lists> {
  const [nationalities, countries, natures, cities] = await Promise.all([
    ask(getNationalities()),
    ask(getCountries()),
    ask(getWorkNatures()),
    ask(getCities({ LanguageID: '1' })),
  ])
  return { nationalities, countries, natures, cities }
}

/** The form as an update begins: all that the server holds, and nothing of an earlier update. */
export function beginningOf(
  inquiry: RequiredFieldsKYC,
  lists: Lists,
  wallet_number: string,
): UpdateKYCForm {
  const held = (name: string) =>
    inquiry.FieldDate.find(({ FeildName }) => FeildName === name)?.Value ?? ''
  const code = idTypeOf(held('IDType'))
  const isNational = code === idTypes.nationalId
  const gender = held('gender')
  const pep = held('PEP')
  const nature = held('workNature')
  const country = (name: string) =>
    rowNamed(lists.countries, 'Txt', held(name))?.Value ?? held(name)
  return {
    ...fillUpdateKYC.empty,
    inquiry,
    wallet_number,
    Nationality: rowNamed(lists.nationalities, 'Txt', held('Nationality')) ?? null,
    IDType: { Value: code, Txt: held('IDType') },
    PersonalInformation: {
      nationalNumber: held('NationalNumber'),
      passportNumber: held('PassportNumber'),
      passportExpiry: dayOf(held('PassportExpiry')),
      documentNumber: isNational ? held('NationalNumber') : held('idenCard'),
      documentExpiry: dayOf(held('idExpiryDate')),
      firstNameAr: held('FirstNameAr'),
      secondNameAr: held('SecondNameAr'),
      thirdNameAr: held('ThirdNameAr'),
      familyNameAr: held('LastNameAr'),
      firstNameEn: held('FirstNameEn'),
      secondNameEn: held('SecondNameEn'),
      thirdNameEn: held('ThirdNameEn'),
      familyNameEn: held('LastNameEn'),
      gender: ['1', '2'].includes(gender) ? gender : '',
    },
    additionalInformation: {
      dateOfBirth: dayOf(held('dateOfBirth')),
      placeOfBirth: country('PlaceofBirth'),
      placeOfResidency: country('RESIDANCY'),
      reasonOfResidency: held('reasonForResidence'),
      addressCity: rowNamed(lists.cities, 'CityDesc', held('city'))?.CityID ?? held('city'),
      addressNeighborhood: held('address'),
      // It is "0", or the position itself.
      isPEP: answerOf(pep) || '0',
      politicalRepresentative: /^(0|1|true|false|yes|no)$/i.test(pep.trim()) ? '' : pep,
    },
    workingInfo: {
      ...fillUpdateKYC.empty.workingInfo,
      // One that the list doesn't have any more still stands in the record.
      natureOfWork:
        rowNamed(lists.natures, 'Txt', nature) ?? (nature ? { Value: nature, Txt: nature } : null),
      jobTitle: held('jobTitle'),
      workAddressCity: held('workAddressCity'),
      workAddressNeighborhood: held('workAddress'),
      // The server takes a holder of whom it isn't known for one with an account.
      bankAccount: answerOf(held('hasBankAccount')) || '1',
      purposeOfUsingVoza: held('purposeOfUseRudaza'),
      email: held('email'),
      otherNumber: held('otherNumber'),
    },
  }
}
