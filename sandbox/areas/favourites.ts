import { defineArea, refuse, type Call } from '../define'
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

export default defineArea({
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
