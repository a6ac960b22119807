import { device } from '../../platform/device'
import { done, refused, unknown, type Answer } from './answer'
import { answerOf } from './answerOf'
import { shows } from './changes'
import {
  currentToken,
  endToken,
  getPrivateToken,
  getSecureWalletID,
  setPrivateToken,
  setPublicToken,
} from './deviceStorage'
import { EncryptData } from './encryption'
import { openEnvelope } from './envelope'
import { httpClient, TransportFailure } from './httpClient'
import { loginResult, type LoginResult } from './loginResult'
import { nonEmptyText, record } from './read'

const publicToken = record({ data: nonEmptyText })

/**
 * Gets the phone's own token, which every request carries until a holder signs in. Any reply with a
 * token is done, whatever its `succeeded` says.
 */
export const GetPublicToken = () =>
  answerOf(async () => {
    const request = { deviceID: EncryptData(await device.id()), timeout: '' }
    const reply = await httpClient.post('ApplicationUser/GetPublicToken', request)
    const { data } = publicToken(reply)
    await setPublicToken(data)
    return done(data)
  })

export type Credentials = {
  lastOTP: string | null
  pinCode: string | null
  password: string | null
  walletID: string | null
}

/** The HTTP status for a token that the server doesn't know, for example since it was given new keys. */
export const UNKNOWN_TOKEN = 401

export const isTokenUnknown = (failure: unknown) =>
  failure instanceof TransportFailure && failure.status === UNKNOWN_TOKEN

async function askForToken() {
  try {
    return openEnvelope(await httpClient.post('ApplicationUser/RenewToken', {}), loginResult)
  } catch (failure) {
    if (isTokenUnknown(failure)) return refused('', UNKNOWN_TOKEN)
    throw failure
  }
}

async function renew(): Promise<Answer<LoginResult>> {
  const walletID = await getSecureWalletID()
  const answer = await answerOf(askForToken)
  if (answer.outcome !== 'done') return answer
  // The holder may have signed out meanwhile: storing the token would sign the phone in again.
  if ((await getSecureWalletID()) !== walletID) return unknown
  await setPrivateToken(answer.data.token)
  return answer
}

let renewal: ReturnType<typeof renew> | null = null

/**
 * Renews the token and returns the holder's current record. Callers at the same time share one
 * request.
 */
export const RenewToken = shows(
  ['walletRecord'],
  () =>
    (renewal ??= renew().finally(() => {
      renewal = null
    })),
)

/** The wallet that is signed in on this phone. Null also if the phone refuses to read it. */
export const storedWalletID = () => getSecureWalletID().catch(() => null)

/** Replaces a token that the server doesn't know. Returns false if that fails. */
async function replaceToken(token: string | null) {
  // Another request has replaced it meanwhile.
  if (token !== (await currentToken())) return true
  const isPrivate = !!(await getPrivateToken())
  if (isPrivate) {
    const { outcome } = await RenewToken()
    if (outcome !== 'refused') return outcome === 'done'
  }
  const { outcome } = await GetPublicToken()
  if (isPrivate) endToken(token)
  return outcome === 'done'
}

/**
 * Sends a request, and once more with another token if the server doesn't know the one that it
 * carried. For requests that also work, or are refused, without a holder.
 */
export async function withToken<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  const [walletID, token] = await Promise.all([storedWalletID(), currentToken()])
  try {
    return await send()
  } catch (failure) {
    if (!isTokenUnknown(failure) || !(await replaceToken(token))) throw failure
    // The request must not be repeated with the token of the next holder.
    if ((await storedWalletID()) !== walletID) throw failure
    return send()
  }
}
