import { changes } from './core/changes'
import { EncryptData } from './core/encryption'
import { bothLanguages, nonEmptyText, record, optionalText, type ReadBy } from './core/read'
import { CrudService, get, items } from './core/rest'

type PushLink = { userName?: string; playerID?: string }

/** Links this phone's push subscription to a wallet. Either value may still be unknown. */
export const UpdateUserPlayerId = ({ userName = '', playerID = '' }: PushLink) =>
  CrudService.Create('ApplicationUser/UpdatePlayerID', {
    userName: EncryptData(userName),
    playerID: EncryptData(playerID),
  })

const updatedTerms = record({ title: bothLanguages, screenName: nonEmptyText, type: optionalText })
export type UpdatedTerms = ReadBy<typeof updatedTerms>

/** The terms that have changed since the holder agreed to them. */
export const fetchUpdatedTermsAndCon = () =>
  get('TermsAndConditions/UpdatedTermsAndCon', items(updatedTerms))

/** Accepts the changed terms for the holder. */
export const UpdateTermsForUser = changes([], (walletId?: string) =>
  CrudService.Create('ApplicationUser/UpdateTermsForUser', {
    walletId: EncryptData(walletId ?? ''),
  }),
)

/**
 * Saves the notification settings: silent while the phone is locked, and shown as a banner at the
 * top of the screen.
 */
export const UpdateDisturbMode = changes(
  ['walletRecord'],
  ({ walletId, ...wishes }: { walletId: string; isSlience: boolean; isAllowToSend: boolean }) =>
    CrudService.Create('ApplicationUser/UpdateDisturbMode', {
      walletId: EncryptData(walletId),
      ...wishes,
    }),
)
