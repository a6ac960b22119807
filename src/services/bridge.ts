import { app } from '../platform/app'
import { getPrivateToken, getSecureWalletID } from './core/deviceStorage'
import { EncryptData } from './core/encryption'
import { httpClient, type RestEnvelope } from './httpClient'
import { RenewToken } from './core/tokens'

/** A service's reply. `Response` is 1 (for some services anything above 0) on success. */
export type MWResponse<Data = unknown> = { Response: number; Msg: string; Data: Data }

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

export const isAccepted = <Data>(
  reply: MWResponse<Data> | null | undefined,
): reply is MWResponse<Data> => typeof reply?.Response === 'number' && reply.Response > 0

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

export const handleMWResponse = <Data>(envelope: RestEnvelope<string>): MWResponse<Data> =>
  JSON.parse(envelope.data)

const openReply = <Data>(envelope: RestEnvelope<string | null>) =>
  envelope.data == null ? null : handleMWResponse<Data>(envelope as RestEnvelope<string>)

type ExpiryNote = { Response?: unknown; Msg?: unknown }

const isExpired = (body: ExpiryNote) =>
  body.Response !== undefined &&
  Number(body.Response) <= 0 &&
  String(body.Msg).includes('Expired User Token')

const holder = () => getSecureWalletID().catch(() => null)

/**
 * A service done for the signed-in holder. An expired token is renewed and the same request sent
 * once more; a refused renewal restarts the client. A rejection is the transport's: the caller keeps
 * its screen, and a payment its message id.
 */
export async function PrivateMWBridge<Data = unknown>(
  method = 'POST',
  apiName: string,
  params: Params,
  extras?: MWExtras,
): Promise<MWResponse<Data> | null> {
  const requestObj = { method, apiName, params: encryptParams(params), extras }
  const send = () =>
    httpClient.post<RestEnvelope<string | null> & ExpiryNote>('MWBridge/Private', { requestObj })

  const [walletID, token] = await Promise.all([holder(), getPrivateToken()])
  let body = await send()
  if (isExpired(body)) {
    // Another call may have renewed the token while this one was on its way.
    const isRenewed = (await getPrivateToken()) !== token || (await RenewToken()).outcome === 'done'
    // Whoever asked has left, and nothing may be done in the name of the next holder.
    if ((await holder()) !== walletID) return null
    if (!isRenewed) {
      app.restart()
      return null
    }
    body = await send()
  }
  return openReply<Data>(body)
}

/** The reply as it came, for callers that also read `succeeded` and `msg`. */
export const PublicMWBridgeRaw = async (method = 'POST', apiName: string, params: Params) =>
  httpClient.post<RestEnvelope<string>>('MWBridge/Public', {
    requestObj: { method, apiName, params: encryptParams(params) },
  })

/** A service that is open before sign-in. */
export const PublicMWBridge = async <Data = unknown>(
  method = 'POST',
  apiName: string,
  params: Params,
  loginLogs: LoginLogs | null = null,
) =>
  openReply<Data>(
    await httpClient.post<RestEnvelope<string | null>>('MWBridge/Public', {
      requestObj: { method, apiName, params: encryptParams(params), loginLogs },
    }),
  )
