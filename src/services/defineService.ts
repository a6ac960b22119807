import {
  PrivateMWBridge,
  PublicMWBridge,
  type LoginLogs,
  type MWExtras,
  type Params,
} from './bridge'

const flags = {
  T: 'isUserToken',
  L: 'isLanguageID',
  P: 'isPassword',
  N: 'isPin',
  U: 'isUserPIN',
} as const satisfies Record<string, keyof MWExtras>

const credentials = { isPassword: 'Password', isPin: 'PIN', isUserPIN: 'UserPIN' } as const

/**
 * A private service in one line: `privateService<{ Status: string }, Card[]>('RudazaCardsList', 'TLP')`.
 * The letters name what the middleware supplies: user token, language, password, pin, user PIN.
 * A credential that the parameters do carry is sent, and its flag says so.
 */
export const privateService =
  <P extends Params = Record<never, never>, Data = unknown>(
    apiName: string,
    letters: string,
    fixed: Params = {},
    method = 'POST',
  ) =>
  (params: P = {} as P) => {
    const sent: Params = { ...fixed, ...params }
    const extras: MWExtras = {}
    for (const letter of letters) {
      const flag = flags[letter as keyof typeof flags]
      const credential = flag in credentials && credentials[flag as keyof typeof credentials]
      extras[flag] = !credential || !sent[credential]
      if (credential && !sent[credential]) delete sent[credential]
    }
    return PrivateMWBridge<Data>(method, apiName, sent, extras)
  }

/** A service that is open before sign-in. */
export const publicService =
  <P extends Params = Record<never, never>, Data = unknown>(apiName: string, fixed: Params = {}) =>
  (params: P = {} as P, loginLogs?: LoginLogs | null) =>
    PublicMWBridge<Data>('POST', apiName, { ...fixed, ...params }, loginLogs)
