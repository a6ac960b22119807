import { defineArea, refuse, type Call } from '../define'
import { recordId } from '../recordId'
import { both } from '../texts'

/** A kept contact ("1"), bill ("2"), merchant ("3") or IBAN ("4"). */
export type Favourite = {
  requestId: string
  favType: string
  favoriteContent: string
  billName: string
  billerId: string
  billerNumber: string
  serviceType: string
  billerName: string
  servicesIdentity: string
}

declare module '../state' {
  interface Wallet {
    favourites: Favourite[]
  }
}

const identity = ({ favType, favoriteContent, billerId, billerNumber, serviceType }: Favourite) =>
  [favType, favoriteContent, billerId, billerNumber, serviceType].join('|')

const isSame = (one: Favourite) => (other: Favourite) => identity(one) === identity(other)

const favourite = (favType: string, own: Partial<Favourite>): Favourite => ({
  requestId: recordId(`favourite ${Object.values(own).join()}`),
  favType,
  favoriteContent: '',
  billName: '',
  billerId: '',
  billerNumber: '',
  serviceType: '',
  billerName: '',
  servicesIdentity: '',
  ...own,
})

const contact = (favoriteContent: string, billName: string) =>
  favourite('1', { favoriteContent, billName })

const bill = (
  billName: string,
  billerId: string,
  billerName: string,
  serviceType: string,
  billerNumber: string,
  servicesIdentity = '',
) => favourite('2', { billName, billerId, billerName, serviceType, billerNumber, servicesIdentity })

const account = (billName: string, billerName: string, billerNumber: string, billerId: string) =>
  favourite('4', {
    billName,
    billerName,
    billerNumber,
    billerId,
    serviceType: 'IBAN',
    servicesIdentity: 'IBANService',
  })

export default defineArea({
  seed: () => ({
    wallets: {
      '0790000001': {
        favourites: [
          contact('0790000002', 'Khaled Nasser'),
          contact('0790000003', 'Rania Khoury'),
          contact('0790000004', 'Tariq Zoubi'),
          contact('0785550144', 'Mum'),
          contact('0771234567', ''),
          bill('Our flat', '101', 'Amman Electricity', 'Electricity', '0104482193'),
          bill('Our flat', '111', 'Amman Water', 'Water', '55120873'),
          bill('Fibre at home', '201', 'Barq Fibre', 'Internet', '064651230'),
          bill("Sami's games", '902', 'Playora', 'GameCredit', 'sami_2012', 'GameCredit_10000'),
          favourite('3', { favoriteContent: 'RAINBOWCOFFEE' }),
          account('Rent', 'Nabil Haddad', 'JO22AMCB1010000000000131000302', 'Amman Khalda'),
          account('', 'Samar Khoury', 'JO98NOBJ0010000000000234500178', 'Irbid Petra Street'),
        ],
      },
    },
  }),

  rest: {
    'GET ApplicationUser/GetFromFavorite': ({ wallet }) => wallet.favourites,

    'POST ApplicationUser/AddToFavorite': ({ wallet, params }: Call<Favourite[]>) => {
      const rows = params.filter((row) => row.favoriteContent || row.billerNumber)
      if (rows.some((row) => wallet.favourites.some(isSame(row))))
        refuse(both('This is a favourite already.', 'هذا موجود في المفضلة.'))
      for (const row of rows) wallet.favourites.push({ ...row, requestId: crypto.randomUUID() })
    },

    'POST ApplicationUser/EditFavoriteList': ({ wallet, params }: Call<Favourite>) => {
      const isEdited = (row: Favourite) =>
        params.requestId ? row.requestId === params.requestId : isSame(params)(row)
      const favourite = wallet.favourites.find(isEdited)
      if (!favourite) return refuse(both('There is no such favourite.', 'لا يوجد مثل هذه المفضلة.'))
      Object.assign(favourite, params)
    },

    'POST ApplicationUser/DeleteFromFavorite': ({ wallet, params }: Call<Favourite>) => {
      const isKept = (row: Favourite) => !isSame(params)(row)
      wallet.favourites = wallet.favourites.filter(isKept)
    },
  },
})
