import { decrypt, openPinEnvelope } from './cipher'

/**
 * The parameters of a service, written as their names in the right order:
 *
 *   Amount            a text, which may be empty; in a REST body any value
 *   ExpiryDate?       optional
 *   isNickname=0|1    one of these values
 *   NewPassword*      encrypted by itself; the handler gets it decrypted
 *   Password#         a PIN encrypted with a timestamp; the handler gets the PIN
 *   {Password}        a credential: sent if it was typed, otherwise its flag asks the middleware to add it
 *   ~                 the order is free
 *   ...               further parameters are allowed, encrypted or not
 *   []                a list of such records
 */
type Words<Text extends string, Found = never> = Text extends `${infer Line}\n${infer Rest}`
  ? Words<`${Line} ${Rest}`, Found>
  : Text extends `${infer Word} ${infer Rest}`
    ? Words<Rest, Found | Word>
    : Found | Text
type Mark = '' | '~' | '...' | '[]'

type Optional = `{${string}}` | `${string}?`
type NameOf<Word> = Word extends `{${infer Name}}`
  ? Name
  : Word extends `${infer Rest}?`
    ? NameOf<Rest>
    : Word extends `${infer Name}=${string}` | `${infer Name}*` | `${infer Name}#`
      ? Name
      : Word
type Choices<Text> = Text extends `${infer One}|${infer Rest}` ? One | Choices<Rest> : Text
type ValueOf<Word, Plain> = Word extends `${infer Rest}?`
  ? ValueOf<Rest, Plain>
  : Word extends `${string}=${infer Values}`
    ? Choices<Values> & Plain
    : Word extends `${string}*` | `${string}#`
      ? string
      : Plain

type Members<Word, Plain> = {
  [W in Exclude<Word, Optional> as NameOf<W> & string]: ValueOf<W, Plain>
} & { [W in Extract<Word, Optional> as NameOf<W> & string]?: ValueOf<W, Plain> }

type Params<Word, Plain> = '[]' extends Word
  ? Members<Exclude<Word, Mark>, Plain>[]
  : '...' extends Word
    ? Members<Exclude<Word, Mark>, Plain> & Record<string, Plain>
    : Members<Exclude<Word, Mark>, Plain>

/** The type of the parameters that a handler gets, derived from the text of the contract. */
export type ParamsOf<Text extends string, Plain = string> = Params<Words<Text>, Plain>

type Member = {
  name: string
  isOptional: boolean
  isCredential: boolean
  open: ((text: string) => string | null) | null
  values: string[] | null
}
export type Contract = {
  /**
   * One letter for each parameter that the middleware adds itself. A small letter stands for a flag that
   * must be sent as false.
   */
  flags: string
  members: Member[]
  isOrdered: boolean
  isOpen: boolean
  isList: boolean
}

/** The flags of a request by their letters, with the parameter that holds the credential if it was typed. */
const flagsOf = {
  T: ['isUserToken'],
  L: ['isLanguageID'],
  P: ['isPassword', 'Password'],
  N: ['isPin', 'PIN'],
  U: ['isUserPIN', 'UserPIN'],
} as const

const languages = ['LanguageID', 'LangageID']

function readMember(word: string): Member {
  const [, name = '', mark = '', values] = /^\{?(\w+)\}?([*#]?)(?:=([^?]*))?\??$/.exec(word) ?? []
  if (!name) throw new Error(`"${word}" is no member of a contract`)
  const open = mark === '*' ? decrypt : mark === '#' ? openPinEnvelope : null
  const isCredential = word.startsWith('{')
  const isOptional = isCredential || word.endsWith('?')
  const choices = values?.split('|') ?? (languages.includes(name) ? ['1', '2'] : null)
  return { name, isOptional, isCredential, open, values: choices }
}

export function readContract(flags: string, text: string): Contract {
  const words = text.split(/\s+/).filter(Boolean)
  const isMember = (word: string) => !['~', '...', '[]'].includes(word)
  return {
    flags,
    members: words.filter(isMember).map(readMember),
    isOrdered: !words.includes('~'),
    isOpen: words.includes('...'),
    isList: words.includes('[]'),
  }
}

export type Sent = Record<string, unknown>

/** Lists the wrong flags of a call to the private bridge. */
function wrongFlags({ flags, members }: Contract, sent: Sent, extras: Sent) {
  return Object.entries(flagsOf).flatMap(([letter, [flag, credential]]) => {
    const isTyped = credential !== undefined && credential in sent
    const mayBeTyped = members.some(({ name, isCredential }) => isCredential && name === credential)
    const isDue = flags.includes(letter) || (mayBeTyped && !isTyped)
    const isMissing = flags.includes(letter.toLowerCase()) && extras[flag] === undefined
    return (extras[flag] === true) === isDue && !isMissing ? [] : [`"${flag}" must be ${isDue}`]
  })
}

function wrongValue({ name, values, open, isCredential }: Member, value: unknown) {
  if (values && !values.includes(String(value))) return [`"${name}" must be one of "${values}"`]
  if (isCredential && !value) return [`"${name}" must be left out when it is empty`]
  const isSealed = typeof value === 'string' && (open ?? decrypt)(value) !== null
  if (open) return isSealed || value === '' ? [] : [`"${name}" must come encrypted`]
  return isSealed ? [`"${name}" must come in clear`] : []
}

/** Lists the wrong parameters of a record. */
function wrongMembers({ members, isOrdered, isOpen }: Contract, sent: Sent) {
  const known = new Set(members.map(({ name }) => name))
  const names = Object.keys(sent).filter((name) => !isOpen || known.has(name))
  const expected = members.filter(({ name, isOptional }) => !isOptional || name in sent)
  const inOrder = (names: string[]) => (isOrdered ? names : names.toSorted()).join()
  if (inOrder(names) !== inOrder(expected.map(({ name }) => name)))
    return [`the members must be "${[...known]}", not "${names}"`]
  return expected.flatMap((member) => wrongValue(member, sent[member.name]))
}

const wrongText = ([name, value]: [string, unknown]) =>
  typeof value !== 'string'
    ? [`"${name}" must be a text`]
    : value !== value.trim()
      ? [`"${name}" has blanks around it`]
      : []

const joinErrors = (wrong: string[]) => (wrong.length ? wrong.join('; ') : null)

/** Checks a call of the bridge. Returns the errors as a text for the client's developers, or null. */
export const findBreach = (contract: Contract, sent: Sent, extras: Sent | null) =>
  joinErrors([
    ...Object.entries(sent).flatMap(wrongText),
    ...wrongMembers(contract, sent),
    ...(extras ? wrongFlags(contract, sent, extras) : []),
  ])

/** Checks a call of a REST endpoint. */
export function findRestBreach(contract: Contract, sent: unknown) {
  if (Array.isArray(sent) !== contract.isList)
    return contract.isList ? 'it takes a list' : 'it takes no list'
  return joinErrors([sent].flat().flatMap((row) => wrongMembers(contract, Object(row))))
}

/** Decrypts the parameters that are encrypted by themselves. */
export const openMembers = <Params extends Sent>({ members }: Contract, sent: Params) => {
  const opened: Sent = { ...sent }
  for (const { name, open } of members)
    if (open && sent[name]) opened[name] = open(String(sent[name]))
  return opened as Params
}
