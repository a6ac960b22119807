import type { Looks } from './portrait'
import type { State, Wallet } from './state'
import { both, type Both } from './texts'

/** A person with an identity card or a passport, whose pictures the camera can read. */
export type Person = {
  /** What the person can be used to test. Shown on the page of people. */
  about: string
  document: 'national' | 'gazaStrip' | 'passport'
  /** First, second, third and family name. */
  name: Both
  isWoman: boolean
  /** "YYYY-MM-DD", like all dates here. */
  birthDate: string
  expiryDate: string
  /** Ten digits, or empty for a foreigner. */
  nationalId: string
  /** The number of the card or passport itself. */
  documentNumber: string
  /** Six digits, only on the front of the card for sons of the Gaza strip. */
  cardNumber?: string
  nationality: string
  looks: Looks
}

const thisYear = new Date().getFullYear()

/** People without a wallet. The civil registry has records of all but the foreigner. */
const newcomers: Person[] = [
  {
    about: 'can open a wallet',
    document: 'national',
    name: both('Rana Sami Khalil Odeh', 'رنا سامي خليل عودة'),
    isWoman: true,
    birthDate: '1996-04-12',
    expiryDate: `${thisYear + 5}-03-05`,
    nationalId: '9962041235',
    documentNumber: 'RWD41207',
    nationality: 'JOR',
    looks: { skin: '#edc09c', hair: '#3a2116', clothes: '#7A1471', hasLongHair: true },
  },
  {
    about: 'can open a wallet with the card for sons of the Gaza strip',
    document: 'gazaStrip',
    name: both('Tareq Nabil Yousef Shaheen', 'طارق نبيل يوسف شاهين'),
    isWoman: false,
    birthDate: '1985-09-23',
    expiryDate: `${thisYear + 3}-11-18`,
    nationalId: '9851076318',
    documentNumber: 'GZA63185',
    cardNumber: '412795',
    nationality: 'JOR',
    looks: { skin: '#d9a27a', hair: '#241812', clothes: '#29519C', hasBeard: true },
  },
  {
    about: 'lives in Jordan with the passport of another country',
    document: 'passport',
    name: both('Mina Adel Fouad Mansour', 'مينا عادل فؤاد منصور'),
    isWoman: false,
    birthDate: '1991-01-30',
    expiryDate: `${thisYear + 4}-07-21`,
    nationalId: '',
    documentNumber: 'A27418356',
    nationality: 'EGY',
    looks: { skin: '#c98f66', hair: '#1d1410', clothes: '#00694F' },
  },
  {
    about: 'is under age',
    document: 'national',
    name: both('Zaid Hani Mousa Qasem', 'زيد هاني موسى قاسم'),
    isWoman: false,
    birthDate: `${thisYear - 15}-02-08`,
    expiryDate: `${thisYear + 8}-02-08`,
    nationalId: '2001783452',
    documentNumber: 'KLM58213',
    nationality: 'JOR',
    looks: { skin: '#e8b78f', hair: '#4a2f1d', clothes: '#45A1FF' },
  },
  {
    about: 'has an expired card',
    document: 'national',
    name: both('Maha Fawzi Jamil Haddadin', 'مها فوزي جميل حدادين'),
    isWoman: true,
    birthDate: '1968-10-17',
    expiryDate: `${thisYear - 1}-06-30`,
    nationalId: '9682035174',
    documentNumber: 'TRN72946',
    nationality: 'JOR',
    looks: { skin: '#e6b48c', hair: '#5b4a42', clothes: '#963D32', hasLongHair: true },
  },
]

const women =
  /^(Leila|Rania|Huda|Salma|Dina|Maha|Nour|Aya|Hala|Lina|Farah|Jana|Sara|Ruba|Dana|Reem) /

export const belongsToWoman = ({ fullName }: Wallet) => women.test(fullName.english)

const holderOf = (wallet: Wallet): Person => {
  const isWoman = belongsToWoman(wallet)
  return {
    about: `has the wallet ${wallet.number}`,
    document: 'national',
    name: wallet.fullName,
    isWoman,
    birthDate: wallet.birthDate,
    expiryDate: '2030-12-31',
    nationalId: wallet.nationalId,
    documentNumber: wallet.documentNumber,
    nationality: 'JOR',
    looks: { skin: '#f0c7a4', hair: '#4a2f1d', clothes: '#081E42', hasLongHair: isWoman },
  }
}

/** All people with a document: first those without a wallet, then the holders. */
export const peopleOf = ({ wallets }: State) => [
  ...newcomers,
  ...Object.values(wallets)
    .filter(({ isCompany, nationalId }) => !isCompany && nationalId)
    .map(holderOf),
]
