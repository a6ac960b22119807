import { type Call, defineArea, openService, refuse } from '../define'
import { both, type Both } from '../texts'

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

/** Everybody's picture in the registry. */
const portrait = Buffer.from(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 80"><path fill="#e3f1ff" d="M0 0h60v80H0z"/><circle cx="30" cy="30" r="13" fill="#29519c"/><path d="M6 80q24-62 48 0" fill="#29519c"/></svg>',
).toString('base64')

const part = (name: string, { english, arabic }: Both) => ({
  [`${name}En`]: english,
  [`${name}Ar`]: arabic,
})

/** The registry knows a person for every national number, and always the same one. */
function findCitizen({ state, params }: Call<{ NID: string; BirthDate: string; DocID: string }>) {
  const { NID, BirthDate, DocID } = params
  if (state.registry.isDown)
    refuse(both('The civil registry does not answer.', 'الأحوال المدنية لا تستجيب حالياً.'), -2)
  if (!/^\d{10}$/.test(NID))
    // Clients know these words.
    refuse('The NID Details provided are not correct')
  const pick = (names: Both[], digit: number) => names[Number(NID[digit]) % names.length]!
  const isWoman = Number(NID[9]) % 2 === 0
  return {
    ...part('FirstName', pick(isWoman ? women : men, 8)),
    ...part('SecondName', pick(men, 7)),
    ...part('ThirdName', pick(men, 6)),
    ...part('FamilyName', pick(families, 5)),
    MotherName: both('Fatima', 'فاطمة'),
    Gender: isWoman ? '2' : '1',
    DateOfBirth: BirthDate,
    NationalNumber: NID,
    IDNumber: DocID,
    IDExpiryDate: '31/12/2030',
    PersonalNumber: NID,
    PlaceOfBirth: '107',
    ProfileImg: portrait,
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
