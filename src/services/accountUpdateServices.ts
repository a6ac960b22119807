import type { LocalizedText } from '../i18n'
import { EncryptData } from './core/encryption'
import { httpClient, type RestEnvelope } from './httpClient'

type PushLink = { userName?: string; playerID?: string }

/** Links this phone's push subscription to a wallet. Either may not be known yet. */
export const UpdateUserPlayerId = ({ userName = '', playerID = '' }: PushLink) =>
  httpClient.post('ApplicationUser/UpdatePlayerID', {
    requestObj: { userName: EncryptData(userName), playerID: EncryptData(playerID) },
  })

/** Terms that have changed since the holder agreed to them. */
export type UpdatedTerms = { title: LocalizedText; screenName: string; type: string }

export async function fetchUpdatedTermsAndCon() {
  const reply = await httpClient.get<RestEnvelope<{ items: UpdatedTerms[] }>>(
    'TermsAndConditions/UpdatedTermsAndCon',
  )
  return reply.succeeded ? reply.data.items : []
}

/** The holder agrees to the terms that have changed. */
export const UpdateTermsForUser = (walletId = '') =>
  httpClient.post('ApplicationUser/UpdateTermsForUser', {
    requestObj: { walletId: EncryptData(walletId) },
  })
