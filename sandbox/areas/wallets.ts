import { createHash } from 'node:crypto'
import { defineArea } from '../define'
import { overlay, type Partly } from '../overlay'
import { recordId } from '../recordId'
import type { Wallet } from '../state'
import { both, type Both } from '../texts'
import { daysAgo } from '../times'

export type Device = {
  requestId: string
  deviceID: string
  deviceName: string
  deviceActivationDate: string
  deviceLastLoginDate: string
  oS: string
  isDeleted: 0 | 1
}

declare module '../state' {
  interface Wallet {
    nationalId: string
    /** The number of the ID card. */
    documentNumber: string
    /** "YYYY-MM-DD" */
    birthDate: string
    nationality: string
    email: string
    mainImage: string
    /** Belongs to a company. Payments to companies have other purposes. */
    isCompany: boolean
    openedAt: string
    lastLogin: string
    lastDailyLogin: string
    /** The kind of wallet. "TempBasic", "PendingCompliance" and "UnderReview" are not active yet. */
    profile: string
    /** What the holder has to do: "1" nothing, "4" update the KYC data, … */
    statusId: string
    /** The wallet can't be used until the KYC data is updated. */
    isStopped: boolean
    /** Why the registration was sent back: wrong "1" data, "2" ID, "3" selfies, "4" images, "5" others. */
    rejectReason: '' | '1' | '2' | '3' | '4' | '5'
    /** The wallet was opened in a shop, and nobody has signed in to it yet. */
    isFromShop: boolean
    /** The reason why the number can't sign in, or an empty text. */
    barredFor: Both | ''
    /** Old wallets have none: their `requestId` is empty. */
    registration: { requestId: string; isSetPin: boolean }
    hasAcceptedTerms: boolean
    cliq: { isRegistered: boolean; isAgreed: boolean; isLinked: boolean; isDue: boolean }
    /** The limit profile, "1" to "4", and the status code of its upgrade. */
    limits: { level: string; upgradeStatus: string }
    isSilent: boolean
    isAllowedToSend: boolean
    pushId: string
    devices: Device[]
  }
}

/** Creates a new wallet. `own` overrides the defaults. */
export const newWallet = (number: string, fullName: Both, own: Partly<Wallet> = {}): Wallet =>
  overlay<Wallet>(
    {
      number,
      fullName,
      status: 'active',
      password: 'Rudaza@123',
      pin: '2580',
      wrongPasswords: 0,
      wrongPins: 0,
      balance: 0,
      transactions: [],
      quotes: {},
      nationalId: `99${number.slice(2)}`,
      documentNumber: `JOR${number.slice(5)}`,
      birthDate: '1990-05-15',
      nationality: 'Jordan',
      email: `${fullName.english.split(' ')[0]?.toLowerCase()}@example.com`,
      mainImage: '',
      isCompany: false,
      openedAt: daysAgo(0),
      lastLogin: daysAgo(1),
      lastDailyLogin: daysAgo(1),
      profile: 'Full',
      statusId: '1',
      isStopped: false,
      kyc: { values: {}, asked: [], sent: {} },
      rejectReason: '',
      isFromShop: false,
      barredFor: '',
      registration: { requestId: '', isSetPin: true },
      hasAcceptedTerms: true,
      cliq: { isRegistered: true, isAgreed: true, isLinked: true, isDue: false },
      limits: { level: '1', upgradeStatus: '' },
      isSilent: false,
      isAllowedToSend: true,
      pushId: '',
      devices: [],
      favourites: [],
      notifications: [],
      cards: [],
      cardFiles: {},
      creditCards: [],
      creditCardApplication: null,
      textAlias: '',
      isTextAliasDefault: false,
      hasNumberAlias: true,
      closing: '',
      remittances: [],
      recipients: [],
      vouchers: [],
    },
    own,
  )

const phone = (deviceName: string, days: number, isDeleted: 0 | 1 = 0): Device => ({
  requestId: recordId(deviceName),
  deviceID: createHash('md5').update(deviceName).digest('hex').slice(0, 16),
  deviceName,
  deviceActivationDate: daysAgo(days + 200),
  deviceLastLoginDate: daysAgo(days),
  oS: deviceName.startsWith('iPhone') ? 'iOS' : 'Android',
  isDeleted,
})

const notActive = (profile: string, rejectReason: Wallet['rejectReason'] = '') => ({
  profile,
  rejectReason,
  statusId: '3',
})

const withoutPin = (digits: string) => ({ requestId: recordId(digits), isSetPin: false })

const limits = (upgradeStatus: string) => ({ limits: { upgradeStatus } })

/**
 * The demo wallets, one for each state that a wallet can be in. All have the password "Rudaza@123",
 * the PIN 2580, the birth date 15/05/1990 and the national ID 99 followed by the last 8 digits.
 */
const people: [number: string, english: string, arabic: string, own: Partly<Wallet>][] = [
  // The main demo wallet.
  ['01', 'Leila Omar Yousef Haddad', 'ليلى عمر يوسف حداد', { balance: 1_250_750 }],
  // 02 is signed in on another phone, 03 on three other phones, and 04 on a phone that was removed.
  ['02', 'Khaled Sami Fares Nasser', 'خالد سامي فارس ناصر', { devices: [phone('iPhone 15', 3)] }],
  [
    '03',
    'Rania Adel Jamal Khoury',
    'رانيا عادل جمال خوري',
    { devices: [phone('SAMSUNG SM-S911B', 40), phone('iPhone 13', 12), phone('HUAWEI ELS', 2)] },
  ],
  [
    '04',
    'Tariq Nabil Hani Zoubi',
    'طارق نبيل هاني الزعبي',
    { devices: [phone('Xiaomi 13T', 60, 1)] },
  ],
  // 05 was opened in a shop and never used. 06 was opened in the client, but has no PIN yet.
  [
    '05',
    'Huda Rami Saleh Obeidat',
    'هدى رامي صالح عبيدات',
    { isFromShop: true, password: '', pin: '', registration: withoutPin('05') },
  ],
  [
    '06',
    'Zaid Majed Issa Qasem',
    'زيد ماجد عيسى قاسم',
    { pin: '', registration: withoutPin('06') },
  ],
  // Last sign-in 200 days ago.
  [
    '07',
    'Salma Bassam Amin Rawashdeh',
    'سلمى بسام أمين رواشدة',
    { lastLogin: daysAgo(200), lastDailyLogin: daysAgo(200) },
  ],
  // 08 had too many wrong passwords, 09 too many wrong PINs.
  ['08', 'Omar Ziad Nader Masri', 'عمر زياد نادر المصري', { wrongPasswords: 5 }],
  ['09', 'Dina Walid Karim Shami', 'دينا وليد كريم الشامي', { wrongPins: 5, status: 'blocked' }],
  // 10 is suspended, 11 frozen, 12 under review, and 13 may not sign in.
  ['10', 'Fadi Ghassan Elias Hattar', 'فادي غسان إلياس حتر', { status: 'suspended' }],
  ['11', 'Maha Jamil Rashid Tell', 'مها جميل رشيد التل', { status: 'frozen' }],
  ['12', 'Yazan Hatem Fawzi Kilani', 'يزن حاتم فوزي الكيلاني', { status: 'underReview' }],
  [
    '13',
    'Nour Imad Sabri Azzeh',
    'نور عماد صبري العزة',
    {
      barredFor: both(
        'This number may not sign in. Please call us.',
        'لا يمكن لهذا الرقم الدخول. يرجى الاتصال بنا.',
      ),
    },
  ],
  // The three kinds of profiles that are not active yet.
  ['14', 'Rami Anwar Daoud Saleh', 'رامي أنور داود صالح', notActive('UnderReview')],
  ['15', 'Aya Mazen Tawfiq Hijazi', 'آية مازن توفيق حجازي', notActive('TempBasic')],
  ['16', 'Laith Samer Munir Bitar', 'ليث سامر منير البيطار', notActive('PendingCompliance')],
  // 17 must accept new terms, and 20 must set up CliQ. 18 is asked to update the KYC data; 19 is stopped
  // until that is done.
  ['17', 'Hala Raed Shukri Abbadi', 'هلا رائد شكري العبادي', { hasAcceptedTerms: false }],
  ['18', 'Bashar Issam Halim Fayez', 'بشار عصام حليم الفايز', { statusId: '4' }],
  ['19', 'Lina Marwan Rafiq Dajani', 'لينا مروان رفيق الدجاني', { statusId: '4', isStopped: true }],
  [
    '20',
    'Majd Suhail Wasfi Rimawi',
    'مجد سهيل وصفي الريماوي',
    { cliq: { isRegistered: false, isAgreed: false, isDue: true } },
  ],
  // Registrations that were sent back. The last digit is the reason.
  ['21', 'Farah Naji Younis Atiyeh', 'فرح ناجي يونس عطية', notActive('TempBasic', '1')],
  ['22', 'Sanad Hisham Badr Lozi', 'سند هشام بدر اللوزي', notActive('TempBasic', '2')],
  ['23', 'Jana Fawaz Turki Majali', 'جنى فواز تركي المجالي', notActive('TempBasic', '3')],
  ['24', 'Adam Nizar Sharif Odeh', 'آدم نزار شريف عودة', notActive('TempBasic', '4')],
  ['25', 'Sara Hazem Lutfi Barakat', 'سارة حازم لطفي بركات', notActive('TempBasic', '5')],
  // Upgrades of the limit profile. The last digit is the status code, 0 means -1.
  ['30', 'Hamza Tawfiq Musa Jaber', 'حمزة توفيق موسى جابر', limits('-1')],
  ['31', 'Ruba Khalil Saeed Nimri', 'ربى خليل سعيد النمري', limits('1')],
  ['32', 'Amer Riyad Zaki Sweis', 'عامر رياض زكي السويس', limits('2')],
  ['33', 'Dana Akram Fahd Hourani', 'دانا أكرم فهد الحوراني', limits('3')],
  ['35', 'Qais Munther Adnan Momani', 'قيس منذر عدنان المومني', limits('5')],
  ['36', 'Reem Shadi Hussein Lawzi', 'ريم شادي حسين اللوزي', limits('6')],
  ['37', 'Anas Jihad Mahmoud Tarawneh', 'أنس جهاد محمود الطراونة', limits('7')],
  // A company.
  ['40', 'Rainbow Coffee Trading Company', 'شركة قوس قزح لتجارة القهوة', { isCompany: true }],
]

export default defineArea({
  seed: () => ({
    wallets: Object.fromEntries(
      people.map(([digits, english, arabic, own]) => {
        const number = `07900000${digits}`
        const usual = { balance: 150_000, openedAt: daysAgo(600) }
        return [number, newWallet(number, both(english, arabic), { ...usual, ...own })]
      }),
    ),
  }),
})
