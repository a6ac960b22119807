import type { FavoriteRecord } from '../store/paymentSlices'
import { CrudService } from './CrudService'

/** A favourite as screens know it: `contact` is the number, alias or IBAN. */
export type Favourite = { contact: string; favType: string } & Partial<
  Omit<FavoriteRecord, 'requestId' | 'favoriteContent' | 'favType'>
>

const recordOf = ({ contact, ...given }: Favourite): FavoriteRecord => ({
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
