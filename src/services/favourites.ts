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

/** Whether two records save the same. Their names and an IBAN's address may differ. */
const isSame = (one: Omit<FavoriteRecord, 'requestId'>, other: Omit<FavoriteRecord, 'requestId'>) =>
  one.favType === other.favType &&
  one.favoriteContent === other.favoriteContent &&
  one.billerNumber === other.billerNumber &&
  one.serviceType === other.serviceType &&
  (one.billerId === other.billerId || one.favType === '4')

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

export const AddToFavorite = changes(
  ['favourites'],
  async (favourites: Favourite[]) =>
    favourites.length
      ? CrudService.Create('ApplicationUser/AddToFavorite', favourites.map(recordOf))
      : done(undefined),
  (favourites) =>
    getFavourites.hold((known) => {
      const added = favourites.map((own) => ({ ...recordOf(own), requestId: '' }))
      return [...known, ...added.filter((own) => !known.some((row) => isSame(row, own)))]
    }),
)

export const RemoveFromFavorite = changes(
  ['favourites'],
  (favourite: Favourite) =>
    CrudService.Create('ApplicationUser/DeleteFromFavorite', recordOf(favourite)),
  (removed) =>
    getFavourites.hold((known) => known.filter((row) => !isSame(row, recordOf(removed)))),
)

/** Replaces a favourite, identified by its `requestId`, for example to rename a bill. */
export const EditFavorite = changes(
  ['favourites'],
  ({ requestId, ...favourite }: Favourite & { requestId?: string }) =>
    CrudService.Create('ApplicationUser/EditFavoriteList', { ...recordOf(favourite), requestId }),
  (edited) =>
    getFavourites.hold((known) =>
      known.map((row) =>
        row.requestId === edited.requestId ? { ...row, ...recordOf(edited) } : row,
      ),
    ),
)
