import { type Call, defineArea, openService, refuse } from '../define'
import { peopleOf, type Person } from '../people'
import { drawPortrait, type Looks } from '../portrait'
import { both, type Both, type Language } from '../texts'

declare module '../state' {
  interface State {
    /** The civil registry; while it is down, clients go on with typed data. */
    registry: {
      isDown: boolean
      /** What the registry says of somebody, by national number, where it isn't made up. */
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

/** "DD/MM/YYYY" of "YYYY-MM-DD", and the other way. */
const turned = (date: string) =>
  date.includes('/') ? date.split('/').reverse().join('-') : date.split('-').reverse().join('/')

/** Somebody for a number that none of the sandbox's people has, and always the same one. */
function makeUp(NID: string, BirthDate: string, DocID: string): Citizen {
  const pick = (names: Both[], digit: number) => names[Number(NID[digit]) % names.length]!
  const isWoman = Number(NID[9]) % 2 === 0
  const names = [pick(isWoman ? women : men, 8), pick(men, 7), pick(men, 6), pick(families, 5)]
  const inOne = (language: Language) => names.map((name) => name[language]).join(' ')
  return {
    name: both(inOne('english'), inOne('arabic')),
    isWoman,
    birthDate: turned(BirthDate),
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
    peopleOf(state).find(({ nationalId }) => nationalId === NID) ?? makeUp(NID, BirthDate, DocID)
  if (!/^\d{10}$/.test(NID) || birthDate !== turned(BirthDate) || documentNumber !== DocID)
    // Clients know these words.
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
    DateOfBirth: BirthDate,
    NationalNumber: NID,
    IDNumber: DocID,
    IDExpiryDate: turned(expiryDate),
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
    VQ_KYC_CSPDDataInfo: openService('LanguageID MSISDN BirthDate DocID NID', findCitizen),
  },
})
