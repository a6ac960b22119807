import { defineArea, endpoint, refuse } from '../define'
import { recordId } from '../recordId'
import type { Wallet } from '../state'
import { both, inLanguage, type Both, type Language } from '../texts'

/** A saved contact ("1"), bill ("2"), merchant ("3") or IBAN ("4"). */
export type Favourite = {
  requestId: string
  favType: string
  favoriteContent: string
  /** The name that the holder gave it. Seeded favourites have theirs in both languages, like `billerName`. */
  billName: Both | string
  billerId: string
  billerNumber: string
  serviceType: string
  billerName: Both | string
  servicesIdentity: string
}

declare module '../state' {
  interface Wallet {
    favourites: Favourite[]
  }
}

type Content = Omit<Favourite, 'requestId'>

/** Equal for duplicates. For an IBAN `billerId` is an address, which doesn't count. */
const identity = ({ favType, favoriteContent, billerId, billerNumber, serviceType }: Content) =>
  [favType, favoriteContent, favType === '4' ? '' : billerId, billerNumber, serviceType].join('|')

const isSame = (one: Content) => (other: Content) => identity(one) === identity(other)

function favourite(favType: string, own: Partial<Favourite>): Favourite {
  const content = {
    favType,
    favoriteContent: '',
    billName: '',
    billerId: '',
    billerNumber: '',
    serviceType: '',
    billerName: '',
    servicesIdentity: '',
    ...own,
  }
  return { requestId: recordId(`favourite ${identity(content)}`), ...content }
}

const contact = (favoriteContent: string, billName: Both | string) =>
  favourite('1', { favoriteContent, billName })

const bill = (
  billName: Both | string,
  billerId: string,
  billerName: Both | string,
  serviceType: string,
  billerNumber: string,
  servicesIdentity = '',
) => favourite('2', { billName, billerId, billerName, serviceType, billerNumber, servicesIdentity })

/** A bank account. Its holder is given by four names in English. */
const account = (
  billName: Both | string,
  billerName: string,
  billerNumber: string,
  billerId: string,
) =>
  favourite('4', {
    billName,
    billerName,
    billerNumber,
    billerId,
    serviceType: 'IBAN',
    servicesIdentity: 'IBANService',
  })

const home = both('Our flat', 'شقتنا')

/** The wallet's favourites, with their names in one language. */
export const favouritesOf = ({ favourites }: Wallet, language: Language) =>
  favourites.map((row) => ({
    ...row,
    billName: inLanguage(row.billName, language),
    billerName: inLanguage(row.billerName, language),
  }))

export default defineArea({
  seed: () => ({
    wallets: {
      '0790000001': {
        favourites: [
          contact('0790000002', both('Khaled Nasser', 'خالد ناصر')),
          contact('0790000003', both('Rania Khoury', 'رانيا خوري')),
          contact('0790000004', both('Tariq Zoubi', 'طارق الزعبي')),
          contact('0785550144', both('Mum', 'أمي')),
          contact('0771234567', ''),
          bill(home, '101', both('Amman Electricity', 'كهرباء عمان'), 'Electricity', '0104482193'),
          bill(home, '111', both('Amman Water', 'مياه عمان'), 'Water', '55120873'),
          bill(
            both('Fibre at home', 'إنترنت البيت'),
            '201',
            both('Barq Fibre', 'برق فايبر'),
            'Internet',
            '064651230',
          ),
          bill(
            both("Sami's games", 'ألعاب سامي'),
            '902',
            both('Playora', 'بلايورا'),
            'GameCredit',
            'sami_2012',
            'GameCredit_10000',
          ),
          favourite('3', { favoriteContent: 'RAINBOWCOFFEE' }),
          account(
            both('Rent', 'الإيجار'),
            'Nabil Omar Yousef Haddad',
            'JO22ARAB1010000000000131000302',
            'Amman Khalda',
          ),
          account(
            '',
            'Samar Adel Jamal Khoury',
            'JO98HBHO0010000000000234500178',
            'Irbid Petra Street',
          ),
        ],
      },
    },
  }),

  rest: {
    'GET ApplicationUser/GetFromFavorite': endpoint('', ({ wallet, language }) =>
      favouritesOf(wallet, language),
    ),

    'POST ApplicationUser/AddToFavorite': endpoint(
      '[] favoriteContent billName billerId billerNumber serviceType favType=1|2|3|4 billerName servicesIdentity',
      ({ wallet, params }) => {
        // Donations are bills without a number.
        const rows = params.filter((row) => row.favoriteContent || row.billerNumber || row.billerId)
        if (rows.some((row) => wallet.favourites.some(isSame(row))))
          refuse(both('This is a favourite already.', 'هذا موجود في المفضلة.'))
        for (const row of rows) wallet.favourites.push({ ...row, requestId: crypto.randomUUID() })
      },
    ),

    'POST ApplicationUser/EditFavoriteList': endpoint(
      'favoriteContent servicesIdentity billName billerId billerNumber serviceType billerName favType=1|2|3|4 requestId?',
      ({ wallet, params }) => {
        const isEdited = (row: Favourite) =>
          params.requestId ? row.requestId === params.requestId : isSame(params)(row)
        const favourite = wallet.favourites.find(isEdited)
        if (!favourite)
          return refuse(both('There is no such favourite.', 'لا يوجد مثل هذه المفضلة.'))
        Object.assign(favourite, params)
      },
    ),

    'POST ApplicationUser/DeleteFromFavorite': endpoint(
      'favoriteContent billerId favType=1|2|3|4 billerName billerNumber serviceType servicesIdentity billName',
      ({ wallet, params }) => {
        const isKept = (row: Favourite) => !isSame(params)(row)
        wallet.favourites = wallet.favourites.filter(isKept)
      },
    ),
  },
})
