import { type Call, defineArea, openService, refuse } from '../define'
import { both, type Both } from '../texts'

declare module '../state' {
  interface State {
    /** The civil registry; while it is down, clients go on with typed data. */
    registry: { isDown: boolean }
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
    refuse(both('This national number does not exist.', 'هذا الرقم الوطني غير موجود.'))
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
  }
}

export default defineArea({
  seed: () => ({ registry: { isDown: false } }),
  public: {
    VQ_CSPDDataInfo: openService('BirthDate DocID LanguageID MSISDN NID', findCitizen),
    VQ_KYC_CSPDDataInfo: openService('LanguageID MSISDN BirthDate DocID NID', findCitizen),
  },
})
