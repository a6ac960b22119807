import { rows } from './core/read'
import { CrudService, get } from './core/rest'
import { favourite, type FavoriteRecord } from './favouriteRecord'

export const getFavourites = () => get('ApplicationUser/GetFromFavorite', rows(favourite))

/** A favourite as screens know it: `contact` is the number, alias or IBAN. */
export type Favourite = { contact: string; favType: string } & Partial<
  Omit<FavoriteRecord, 'requestId' | 'favoriteContent' | 'favType'>
>

const recordOf = ({ contact, ...given }: Favourite) => ({
  favoriteContent: contact,
  billName: '',
  billerId: '',
  billerNumber: '',
  serviceType: '',
  billerName: '',
  servicesIdentity: '',
  ...given,
})

export const AddToFavorite = (favourites: Favourite[]) =>
  CrudService.Create('ApplicationUser/AddToFavorite', favourites.map(recordOf))

export const RemoveFromFavorite = (favourite: Favourite) =>
  CrudService.Create('ApplicationUser/DeleteFromFavorite', recordOf(favourite))
