import { app } from '../../platform/app'
import { done, refused, unknown, type Answer } from './answer'
import { answerOf } from './answerOf'
import { getPrivateToken } from './deviceStorage'
import { EncryptData } from './encryption'
import { shownWalletID } from './shownWalletID'
import { httpClient, type RestEnvelope } from './httpClient'
import { anything, messageText, Unreadable, type Read } from './read'
import { isTokenUnknown, RenewToken, storedWalletID, withToken } from './tokens'

/** What the middleware adds to a private call by itself. */
export type MWExtras = {
  isUserToken?: boolean
  isLanguageID?: boolean
  isPassword?: boolean
  isPin?: boolean
  isUserPIN?: boolean
}

/** The device that a sensitive public call comes from. */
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

/**
 * Returns null when the encryption fails: the middleware refuses such a request with a message of
 * its own.
 */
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

/** Whether the service was called and sent no reply at all. */
const isEmptyReply = ({ succeeded, data }: Envelope) =>
  succeeded !== false && (data === null || data === 'null')

/** Whether the `Data` of a reply has nothing in it. Some refusals have a record whose members are all null. */
const isEmptyData = (data: unknown) =>
  data == null ||
  (typeof data === 'object' && Object.values(data).every((member) => member == null))

/**
 * Parses a service's reply: `data` holds `{ Response, Msg, Data }` as JSON text. `Response` is a
 * number, and only one above 0 means that the work was done, unless the service declares another
 * `success`. Reports have `IsSuccess`, true or false, instead.
 */
function openReply<Data>(
  envelope: Envelope,
  { read = anything as Read<Data>, isFlat, mayBeEmpty, success }: Reading<Data>,
): Answer<Data> {
  if (mayBeEmpty && isEmptyReply(envelope)) return done(read({}))
  let reply: Reply
  try {
    reply = JSON.parse(envelope.data ?? '')
  } catch {
    throw new Unreadable('no reply')
  }
  // Missing data may be an empty text.
  if (reply?.Data === '') reply.Data = null
  const given = typeof reply?.IsSuccess === 'boolean' ? Number(reply.IsSuccess) : reply?.Response
  const code = typeof given === 'number' ? given : NaN
  const message = messageText(reply?.Msg)
  const isDone = success === 'one' ? code === 1 : code > 0
  const isJudgedByData =
    isFlat ||
    (success === 'data' && !isEmptyData(reply?.Data)) ||
    (success === 'list' && Array.isArray(reply?.Data))
  if (isDone || isJudgedByData)
    try {
      return done(read(isFlat ? reply : reply?.Data), message, code)
    } catch (error) {
      if (isDone || !(error instanceof Unreadable)) throw error
    }
  if (Number.isNaN(code)) throw new Unreadable('no Response')
  return refused(message, code)
}

type ExpiryNote = { Response?: unknown; Msg?: unknown }

const isExpired = (body: ExpiryNote) =>
  body.Response !== undefined &&
  Number(body.Response) <= 0 &&
  String(body.Msg).includes('Expired User Token')

async function post(path: string, requestObj: object) {
  const body = await httpClient.post<(Envelope & ExpiryNote) | null>(path, { requestObj })
  if (!body) throw new Unreadable('no envelope')
  return body
}

/** The server refused a request because of its token and did nothing. Only then may it be sent again. */
const TOKEN_REFUSED = Symbol()

async function sendForHolder(requestObj: object) {
  try {
    const body = await post('MWBridge/Private', requestObj)
    return isExpired(body) ? TOKEN_REFUSED : body
  } catch (failure) {
    if (isTokenUnknown(failure)) return TOKEN_REFUSED
    throw failure
  }
}

/**
 * After a refused token renewal the client restarts, and asks the holder for the password. The other private calls get
 * their answers before that.
 */
let pendingCalls = 0
let isRestartDue = false

async function trackCall<Data>(call: () => Promise<Answer<Data>>) {
  pendingCalls++
  try {
    return await call()
  } finally {
    pendingCalls--
    if (isRestartDue && !pendingCalls) {
      isRestartDue = false
      app.restart()
    }
  }
}

export type Reading<Data> = {
  read?: Read<Data>
  /**
   * The service puts its members beside `Response`, not inside `Data`. A reply that has them is
   * `done` whatever its code is; a reply without them is a refusal.
   */
  isFlat?: boolean
  /**
   * An empty reply means that there is nothing to tell, such as no application. It is read as a record
   * without members. From all other services it is `unknown`.
   */
  mayBeEmpty?: boolean
  /**
   * What counts as success where a code above 0 is not the rule:
   * - `one`: only the code 1. Any other code refuses.
   * - `data`: readable data that isn't empty, whatever the code says. Without it the code decides.
   *   Never for payments, their prices and SMS codes.
   * - `list`: like `data`, but an empty list counts too.
   */
  success?: 'one' | 'data' | 'list'
}

/**
 * Calls a service for the signed-in holder. An expired token is renewed and the request is sent
 * once more. Only a refused renewal ends the session.
 */
export const PrivateMWBridge = <Data = unknown>(
  method = 'POST',
  apiName: string,
  params: Params,
  extras?: MWExtras,
  reading: Reading<Data> = {},
): Promise<Answer<Data>> =>
  trackCall(() =>
    answerOf(async () => {
      const requestObj = { method, apiName, params: encryptParams(params), extras }
      const [walletID, token] = await Promise.all([storedWalletID(), getPrivateToken()])
      const shownID = shownWalletID()
      // Another browser tab has signed in a different holder: this page must not send requests for them.
      if (shownID && walletID && shownID !== walletID) return refused()

      // A wallet without a token: the server has ended its session (see `endToken`).
      let body = walletID && !token ? TOKEN_REFUSED : await sendForHolder(requestObj)
      if (body === TOKEN_REFUSED) {
        // Another call may have renewed the token while this one was pending.
        const renewal = (await getPrivateToken()) === token ? await RenewToken() : null
        // The holder has signed out meanwhile: their request must not be sent with the next holder's token.
        if ((await storedWalletID()) !== walletID) return refused()
        if (renewal?.outcome === 'refused') {
          isRestartDue = true
          return renewal
        }
        if (renewal?.outcome === 'unknown') return unknown
        body = await sendForHolder(requestObj)
      }
      return body === TOKEN_REFUSED ? unknown : openReply(body, reading)
    }),
  )

/** Reads the reply to a call that needs no sign-in. */
export function openPublicReply<Data>(body: Envelope, reading: Reading<Data>): Answer<Data> {
  // The middleware refused the call itself, and called no service. For private calls, such as payments, that isn't
  // certain: there the same envelope is `unknown`.
  if (body.succeeded === false && !body.data && messageText(body.msg))
    return refused(messageText(body.msg))
  return openReply(body, reading)
}

/** Calls a service that needs no sign-in. */
export const PublicMWBridge = <Data = unknown>(
  method = 'POST',
  apiName: string,
  params: Params,
  loginLogs: LoginLogs | null = null,
  reading: Reading<Data> = {},
): Promise<Answer<Data>> =>
  answerOf(async () => {
    const requestObj = { method, apiName, params: encryptParams(params), loginLogs }
    return openPublicReply(await withToken(() => post('MWBridge/Public', requestObj)), reading)
  })
