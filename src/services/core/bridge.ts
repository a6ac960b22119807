import { app } from '../../platform/app'
import { done, refused, unknown, type Answer } from './answer'
import { answerOf } from './answerOf'
import { getPrivateToken, getSecureWalletID } from './deviceStorage'
import { EncryptData } from './encryption'
import { shownWalletID } from './shownWalletID'
import { httpClient, type RestEnvelope } from './httpClient'
import { anything, messageText, Unreadable, type Read } from './read'
import { RenewToken } from './tokens'

/** What the middleware adds to a private call by itself. */
export type MWExtras = {
  isUserToken?: boolean
  isLanguageID?: boolean
  isPassword?: boolean
  isPin?: boolean
  isUserPIN?: boolean
}

/** Where a sensitive public call comes from. */
export type LoginLogs = {
  iPAddress: string
  deviceName: string
  deviceId: string
  isFull: boolean
}

export type Params = Record<string, unknown>

const toText = (value: unknown) =>
  (value == null ? '' : Array.isArray(value) ? value.join() : String(value)).trim()

export const trimForm = (params: Params): Record<string, string> =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, toText(value)]))

/** The middleware answers for an unreadable request itself, so a failed encryption is no failure here. */
function encryptParams(params: Params) {
  const trimmed = JSON.stringify(trimForm(params))
  try {
    return EncryptData(trimmed)
  } catch {
    return null
  }
}

type Envelope = RestEnvelope<string | null>

type Reply = { Response?: unknown; IsSuccess?: unknown; Msg?: unknown; Data?: unknown } | null

/**
 * Opens a service's reply, `{ Response, Msg, Data }` as a text in `data`. `Response` must be a number:
 * only one above 0 says that the work was done. Reports have `IsSuccess`, true or false, in its place.
 */
function openReply<Data>(
  { data }: Envelope,
  { read = anything as Read<Data>, isFlat }: Reading<Data>,
): Answer<Data> {
  let reply: Reply
  try {
    reply = JSON.parse(data ?? '')
  } catch {
    throw new Unreadable('no reply')
  }
  const code = typeof reply?.IsSuccess === 'boolean' ? Number(reply.IsSuccess) : reply?.Response
  if (typeof code !== 'number') throw new Unreadable('no Response')
  const message = messageText(reply!.Msg)
  if (code <= 0 && !isFlat) return refused(message, code)
  try {
    return done(read(isFlat ? reply : reply!.Data), message, code)
  } catch (error) {
    if (code <= 0 && error instanceof Unreadable) return refused(message, code)
    throw error
  }
}

type ExpiryNote = { Response?: unknown; Msg?: unknown }

const isExpired = (body: ExpiryNote) =>
  body?.Response !== undefined &&
  Number(body.Response) <= 0 &&
  String(body.Msg).includes('Expired User Token')

const holder = () => getSecureWalletID().catch(() => null)

/** The client starts anew without a session, but not before the calls under way have their answers. */
let underWay = 0
let isRestartDue = false

async function counted<Data>(call: () => Promise<Answer<Data>>) {
  underWay++
  try {
    return await call()
  } finally {
    underWay--
    if (isRestartDue && !underWay) {
      isRestartDue = false
      app.restart()
    }
  }
}

export type Reading<Data> = {
  read?: Read<Data>
  /**
   * The service puts its members beside `Response`, not inside `Data`. Then they are the answer whatever
   * the code is, and only a reply without them is a refusal.
   */
  isFlat?: boolean
}

/**
 * A service done for the signed-in holder. An expired token is renewed and the same request sent once
 * more; only a refused renewal ends the session.
 */
export const PrivateMWBridge = <Data = unknown>(
  method = 'POST',
  apiName: string,
  params: Params,
  extras?: MWExtras,
  reading: Reading<Data> = {},
): Promise<Answer<Data>> =>
  counted(() =>
    answerOf(async () => {
      const requestObj = { method, apiName, params: encryptParams(params), extras }
      const send = () => httpClient.post<Envelope & ExpiryNote>('MWBridge/Private', { requestObj })

      const [walletID, token] = await Promise.all([holder(), getPrivateToken()])
      const shown = shownWalletID()
      // Another page of the browser signed somebody else in: nothing is done here in their name.
      if (shown && walletID && shown !== walletID) return refused()

      let body = await send()
      if (isExpired(body)) {
        // Another call may have renewed the token while this one was on its way.
        const renewal = (await getPrivateToken()) === token ? await RenewToken() : null
        // The holder who asked has signed out: the request must not be repeated for the next one.
        if ((await holder()) !== walletID) return refused()
        if (renewal?.outcome === 'refused') {
          isRestartDue = true
          return renewal
        }
        if (renewal?.outcome === 'unknown') return unknown
        body = await send()
      }
      return openReply(body, reading)
    }),
  )

/** A service that is open before sign-in. */
export const PublicMWBridge = <Data = unknown>(
  method = 'POST',
  apiName: string,
  params: Params,
  loginLogs: LoginLogs | null = null,
  reading: Reading<Data> = {},
): Promise<Answer<Data>> =>
  answerOf(async () => {
    const requestObj = { method, apiName, params: encryptParams(params), loginLogs }
    const body = await httpClient.post<Envelope>('MWBridge/Public', { requestObj })
    // Refused at the door: no service was asked. A payment's envelope can't say that for certain.
    if (body.succeeded === false && !body.data && messageText(body.msg))
      return refused(messageText(body.msg))
    return openReply(body, reading)
  })
