import { unknown } from '../../services/core/answer'
import { shows } from '../../services/core/changes'
import {
  getCities,
  getCountries,
  getNationalities,
  getWorkNatures,
  type LookupItem,
} from '../../services/lookups'
import {
  inquireWalletInfo,
  type KycInquiry,
  type RequiredFieldsKYC,
} from '../../services/kycInquiry'
import { fillUpdateKYC, type UpdateKYCForm } from '../../store/classicForms'
import type { Ask } from '../../shared/steps'
import { dayText, readDate } from '../../utils/dates'
import { idTypes } from '../../utils/idTypes'

/** The holder's record. Without its fields there is nothing to show, and an update would send empty ones. */
export const inquireRecord = shows(['walletRecord'], async (question: KycInquiry) => {
  const answer = await inquireWalletInfo(question)
  return answer.outcome === 'done' && !answer.data.FieldDate.length ? unknown : answer
})

/** The ID types by their names in the holder's record. */
const idTypeNames: Record<string, string> = {
  'Sons of Gaza Strip': idTypes.gazaStrip,
  'Sons of Jordanian Women': idTypes.sonsOfJordanianWomen,
  'Temporary Passport Number': idTypes.temporaryPassport,
  Refugees: idTypes.refugees,
  'National ID': idTypes.nationalId,
  'Passport ID': idTypes.passport,
}

/** The code of an ID type. Unknown names count as the first. */
export const idTypeOf = (name: string) => idTypeNames[name] ?? idTypes.gazaStrip

/** Finds the row for a stored text. An exact match wins: "Sudan" must not find "South Sudan". */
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

/** Turns the server's ways to write yes and no into "1" and "0". An empty value stays empty. */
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

/** Loads the lists in which the record's texts are looked up. */
export async function fetchLists(ask: Ask): Promise<Lists> {
  const [nationalities, countries, natures, cities] = await Promise.all([
    ask(getNationalities()),
    ask(getCountries()),
    ask(getWorkNatures()),
    ask(getCities({ LanguageID: '1' })),
  ])
  return { nationalities, countries, natures, cities }
}

/** The initial draft of an update, with the values of the holder's record. */
export function initialUpdate(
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
      documentNumber: (isNational && held('NationalNumber')) || held('idenCard'),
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
      // The server stores "0" or the position itself.
      isPEP: answerOf(pep) || '0',
      politicalRepresentative: /^(0|1|true|false|yes|no)$/i.test(pep.trim()) ? '' : pep,
    },
    workingInfo: {
      ...fillUpdateKYC.empty.workingInfo,
      // The record may have a value that is no longer in the list.
      natureOfWork:
        rowNamed(lists.natures, 'Txt', nature) ?? (nature ? { Value: nature, Txt: nature } : null),
      jobTitle: held('jobTitle'),
      workAddressCity: held('workAddressCity'),
      workAddressNeighborhood: held('workAddress'),
      // The server counts an unknown value as yes.
      bankAccount: answerOf(held('hasBankAccount')) || '1',
      purposeOfUsingVoza: held('purposeOfUseRudaza'),
      email: held('email'),
      otherNumber: held('otherNumber'),
    },
  }
}
