import { done } from './core/answer'
import { changes, shows } from './core/changes'
import { rows } from './core/read'
import { CrudService, get } from './core/rest'
import { favourite, type FavoriteRecord } from './favouriteRecord'

export const getFavourites = shows(['favourites'], () =>
  get('ApplicationUser/GetFromFavorite', rows(favourite)),
)

/** A favourite as the screens use it. `contact` is the number, alias or IBAN. */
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

export const AddToFavorite = changes(['favourites'], async (favourites: Favourite[]) =>
  favourites.length
    ? CrudService.Create('ApplicationUser/AddToFavorite', favourites.map(recordOf))
    : done(undefined),
)

export const RemoveFromFavorite = changes(['favourites'], (favourite: Favourite) =>
  CrudService.Create('ApplicationUser/DeleteFromFavorite', recordOf(favourite)),
)

/** Replaces a favourite, identified by its `requestId`, for example to rename a bill. */
export const EditFavorite = changes(
  ['favourites'],
  ({ requestId, ...favourite }: Favourite & { requestId?: string }) =>
    CrudService.Create('ApplicationUser/EditFavoriteList', { ...recordOf(favourite), requestId }),
)
