import { done } from './core/answer'
import { changes, shows } from './core/changes'
import { rows } from './core/read'
import { CrudService, get } from './core/rest'
import { favourite, type FavoriteRecord } from './favouriteRecord'

export const getFavourites = shows(['favourites'], () =>
  get('ApplicationUser/GetFromFavorite', rows(favourite)),
)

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

export const AddToFavorite = changes(['favourites'], async (favourites: Favourite[]) =>
  favourites.length
    ? CrudService.Create('ApplicationUser/AddToFavorite', favourites.map(recordOf))
    : done(undefined),
)

export const RemoveFromFavorite = changes(['favourites'], (favourite: Favourite) =>
  CrudService.Create('ApplicationUser/DeleteFromFavorite', recordOf(favourite)),
)

/** Writes over a favourite that the server knows by its `requestId`, as to give a bill another name. */
export const EditFavorite = changes(
  ['favourites'],
  ({ requestId, ...favourite }: Favourite & { requestId?: string }) =>
    CrudService.Create('ApplicationUser/EditFavoriteList', { ...recordOf(favourite), requestId }),
)
