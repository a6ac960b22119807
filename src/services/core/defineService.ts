import { languageID } from './languageID'
import {
  PrivateMWBridge,
  PublicMWBridge,
  type LoginLogs,
  type MWExtras,
  type Params,
  type Reading,
} from './bridge'
import { methodOf } from './methodOf'
import { nothing, type Read } from './read'

/**
 * What the middleware adds to a private call: T the user's token, L the language, and one credential:
 * P the password, N the PIN, U the user PIN.
 */
type Letters = `${'T' | ''}${'L' | ''}${'P' | 'N' | 'U' | ''}`

const credentials = {
  P: ['isPassword', 'Password'],
  N: ['isPin', 'PIN'],
  U: ['isUserPIN', 'UserPIN'],
} as const

type Value = string | number | boolean | null | undefined
type Required<Name extends string> = Name extends `${string}?` | 'LanguageID' ? never : Name
type Optional<Name extends string> = Name extends `${infer Bare}?` ? Bare : Name & 'LanguageID'
type Credential<Added extends string> = Added extends `${string}P`
  ? { Password?: string }
  : Added extends `${string}N`
    ? { PIN?: string }
    : Added extends `${string}U`
      ? { UserPIN?: string }
      : unknown

/**
 * The parameters of a service, typed by the list of their names. A name that ends in "?" is
 * optional.
 */
type ParamsOf<Name extends string> = { [N in Required<Name>]: Value } & {
  [N in Optional<Name>]?: Value
}

type Given<Name extends string, Added extends string> = ParamsOf<Name> & Credential<Added>
/** A service without required parameters can be called without an argument. */
type Args<Given> = object extends Given ? [given?: Given] : [given: Given]

/** The parameters in their declared order. `LanguageID` defaults to the current language. */
function inOrder(names: readonly string[], given: Params) {
  const params: Params = {}
  for (const name of names) {
    const bare = name.replace('?', '')
    params[bare] = given[bare] ?? (bare === 'LanguageID' ? languageID() : '')
  }
  return params
}

type Options<Data> = Reading<Data> & {
  method?: string
  /** Members that are the same in every call. */
  fixed?: Params
  /** Overrides the flags that follow from the letters. */
  extras?: MWExtras
}

/**
 * Declares a service for the signed-in holder:
 *
 *     export const sendMoney = privateService('RudazaGenericTransfer', 'TP', ['Amount', 'Notes?'], transfer)
 *     const answer = await sendMoney({ Amount: '5.000' })
 *
 * The letters name what the middleware adds. A credential that the caller passes is sent instead.
 */
export const privateService =
  <Added extends Letters, Name extends string = never, Data = void>(
    apiName: string,
    letters: Added,
    names: readonly Name[] = [],
    read: Read<Data> = nothing as Read<Data>,
    { method = methodOf(apiName), fixed, extras: always, ...reading }: Options<Data> = {},
  ) =>
  (...[given = {} as Given<Name, Added>]: Args<Given<Name, Added>>) => {
    const params = inOrder(names, { ...given, ...fixed })
    const extras: MWExtras = {}
    if (letters.includes('T')) extras.isUserToken = true
    if (letters.includes('L')) extras.isLanguageID = true
    const credential = credentials[letters.at(-1) as keyof typeof credentials]
    if (credential) {
      const [flag, member] = credential
      const typed = (given as Params)[member]
      extras[flag] = !typed
      if (typed) params[member] = typed
    }
    Object.assign(extras, always)
    return PrivateMWBridge<Data>(method, apiName, params, extras, { read, ...reading })
  }

/** Declares a service that needs no sign-in. */
export const publicService =
  <Name extends string = never, Data = void>(
    apiName: string,
    names: readonly Name[] = [],
    read: Read<Data> = nothing as Read<Data>,
    { method = 'POST', fixed, ...reading }: Options<Data> = {},
  ) =>
  (given: ParamsOf<Name>, loginLogs?: LoginLogs | null) =>
    PublicMWBridge<Data>(method, apiName, inOrder(names, { ...given, ...fixed }), loginLogs, {
      read,
      ...reading,
    })
