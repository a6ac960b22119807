import { type Call, defineArea, openService, refuse } from '../define'
import { peopleOf, type Person } from '../people'
import { drawPortrait, type Looks } from '../portrait'
import { both, type Both, type Language } from '../texts'

declare module '../state' {
  interface State {
    /** The civil registry. While it is down, the applicant types the data instead. */
    registry: {
      isDown: boolean
      /** Values that override the registry's answer for a person, by national number. */
      people: Record<string, Record<string, string>>
    }
  }
}

const women = [
  both('Yasmin', 'ياسمين'),
  both('Rahaf', 'رهف'),
  both('Tala', 'تالا'),
  both('Mariam', 'مريم'),
  both('Shahd', 'شهد'),
]
const men = [
  both('Ahmad', 'أحمد'),
  both('Yousef', 'يوسف'),
  both('Mohammad', 'محمد'),
  both('Ibrahim', 'إبراهيم'),
  both('Suleiman', 'سليمان'),
  both('Mahmoud', 'محمود'),
  both('Hassan', 'حسن'),
]
const families = [
  both('Khatib', 'الخطيب'),
  both('Omari', 'العمري'),
  both('Rifai', 'الرفاعي'),
  both('Najjar', 'النجار'),
  both('Sabbagh', 'الصباغ'),
]

const pictureOf = (looks: Looks) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 240"><path fill="#dfe7ef" d="M0 0h200v240H0z"/>${drawPortrait(looks)}</svg>`,
  ).toString('base64')

type Citizen = Pick<
  Person,
  'name' | 'isWoman' | 'birthDate' | 'documentNumber' | 'expiryDate' | 'looks'
>

/** Converts "YYYY-MM-DD" to "DD/MM/YYYY", and vice versa. */
const swapFormat = (date: string) =>
  date.includes('/') ? date.split('/').reverse().join('-') : date.split('-').reverse().join('/')

/** Invents a person for an unknown national number. The same number always gives the same person. */
function inventCitizen(NID: string, BirthDate: string, DocID: string): Citizen {
  const pick = (names: Both[], digit: number) => names[Number(NID[digit]) % names.length]!
  const isWoman = Number(NID[9]) % 2 === 0
  const names = [pick(isWoman ? women : men, 8), pick(men, 7), pick(men, 6), pick(families, 5)]
  const inOne = (language: Language) => names.map((name) => name[language]).join(' ')
  return {
    name: both(inOne('english'), inOne('arabic')),
    isWoman,
    birthDate: swapFormat(BirthDate),
    documentNumber: DocID,
    expiryDate: '2030-12-31',
    looks: { skin: '#e0ac84', hair: '#2b1c14', clothes: '#637599', hasLongHair: isWoman },
  }
}

function findCitizen({ state, params }: Call<{ NID: string; BirthDate: string; DocID: string }>) {
  const { NID, BirthDate, DocID } = params
  if (state.registry.isDown)
    refuse(both('The civil registry does not answer.', 'الأحوال المدنية لا تستجيب حالياً.'), -2)
  const { name, isWoman, birthDate, documentNumber, expiryDate, looks } =
    peopleOf(state).find(({ nationalId }) => nationalId === NID) ??
    inventCitizen(NID, BirthDate, DocID)
  if (!/^\d{10}$/.test(NID) || birthDate !== swapFormat(BirthDate) || documentNumber !== DocID)
    // The client recognises this text.
    refuse('The NID Details provided are not correct')
  const [english, arabic] = [name.english.split(' '), name.arabic.split(' ')]
  const names = ['FirstName', 'SecondName', 'ThirdName', 'FamilyName'].flatMap((part, index) => [
    [`${part}En`, english[index] ?? ''],
    [`${part}Ar`, arabic[index] ?? ''],
  ])
  return {
    ...Object.fromEntries(names),
    MotherName: both('Fatima', 'فاطمة'),
    Gender: isWoman ? '2' : '1',
    NationalNumber: NID,
    IDNumber: DocID,
    IDExpiryDate: swapFormat(expiryDate),
    PersonalNumber: NID,
    PlaceOfBirth: '107',
    ProfileImg: pictureOf(looks),
    ...state.registry.people[NID],
  }
}

export default defineArea({
  seed: () => ({ registry: { isDown: false, people: {} } }),
  public: {
    VQ_CSPDDataInfo: openService('BirthDate DocID LanguageID MSISDN NID', findCitizen),
    VQ_KYC_CSPDDataInfo: openService('LanguageID MSISDN BirthDate DocID NID', findCitizen, {
      success: 'one',
    }),
  },
})
