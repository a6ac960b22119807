import { decrypt, openPinEnvelope } from './cipher'

/**
 * What a service is sent, written as its members in their order:
 *
 *   Amount            a text, which may be empty
 *   ExpiryDate?       may be missing
 *   isNickname=0|1    one of these texts
 *   NewPassword*      comes encrypted by itself; the service is given it in clear
 *   Password#         a PIN in its time-stamped envelope; the service is given the PIN
 *   ~                 what follows comes in any order
 *   {Password}        the credential: there when it was typed, else its flag asks us to supply it
 */
type Words<Text extends string, Found = never> = Text extends `${infer Line}\n${infer Rest}`
  ? Words<`${Line} ${Rest}`, Found>
  : Text extends `${infer Word} ${infer Rest}`
    ? Words<Rest, Found | Word>
    : Exclude<Found | Text, '' | '~'>

type Optional = `{${string}}` | `${string}?`
type NameOf<Word> = Word extends `{${infer Name}}`
  ? Name
  : Word extends `${infer Rest}?`
    ? NameOf<Rest>
    : Word extends `${infer Name}=${string}` | `${infer Name}*` | `${infer Name}#`
      ? Name
      : Word
type Choices<Text> = Text extends `${infer One}|${infer Rest}` ? One | Choices<Rest> : Text
type ValueOf<Word> = Word extends `${infer Rest}?`
  ? ValueOf<Rest>
  : Word extends `${string}=${infer Values}`
    ? Choices<Values>
    : string

type Members<Word> = {
  [W in Exclude<Word, Optional> as NameOf<W> & string]: ValueOf<W>
} & { [W in Extract<Word, Optional> as NameOf<W> & string]?: ValueOf<W> }

/** The parameters of a contract, as the service is given them. */
export type ParamsOf<Text extends string> = Members<Words<Text>>

type Member = {
  name: string
  isOptional: boolean
  isCredential: boolean
  open: ((text: string) => string | null) | null
  values: string[] | null
}
/** `flags` has a letter for each thing that the middleware adds by itself. */
export type Contract = { flags: string; members: Member[]; isOrdered: boolean }

/** Token, language, password, PIN and user PIN, with the member that a credential may come in. */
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

export const readContract = (flags: string, members: string): Contract => ({
  flags,
  members: members
    .split(/[\s~]+/)
    .filter(Boolean)
    .map(readMember),
  isOrdered: !members.includes('~'),
})

/** What is wrong with the flags of a private call. */
function wrongFlags({ flags, members }: Contract, sent: object, extras: Record<string, unknown>) {
  return Object.entries(flagsOf).flatMap(([letter, [flag, credential]]) => {
    const isTyped = credential !== undefined && credential in sent
    const mayBeTyped = members.some(({ name, isCredential }) => isCredential && name === credential)
    const isDue = flags.includes(letter) || (mayBeTyped && !isTyped)
    return (extras[flag] === true) === isDue ? [] : [`"${flag}" must be ${isDue}`]
  })
}

/** What is wrong with the members that were sent. */
function wrongMembers({ members, isOrdered }: Contract, sent: Record<string, unknown>) {
  const names = Object.keys(sent)
  const inOrder = (names: string[]) => (isOrdered ? names : names.toSorted()).join()
  const expected = members.filter(({ name, isOptional }) => !isOptional || name in sent)
  if (inOrder(names) !== inOrder(expected.map(({ name }) => name)))
    return [`the members must be "${members.map(({ name }) => name)}", not "${names}"`]
  return expected.flatMap(({ name, values, open, isCredential }) => {
    const value = sent[name]
    if (typeof value !== 'string') return [`"${name}" must be a text`]
    if (value !== value.trim()) return [`"${name}" has blanks around it`]
    if (values && !values.includes(value)) return [`"${name}" must be one of "${values}"`]
    if (isCredential && !value) return [`"${name}" must be left out when it is empty`]
    return open && open(value) === null ? [`"${name}" must come encrypted`] : []
  })
}

/** What a call has wrong, in words for its developers, or null for one that keeps the contract. */
export function findBreach(
  contract: Contract,
  sent: Record<string, unknown>,
  extras: Record<string, unknown> | null,
) {
  const wrong = [
    ...wrongMembers(contract, sent),
    ...(extras ? wrongFlags(contract, sent, extras) : []),
  ]
  return wrong.length ? wrong.join('; ') : null
}

/** The parameters of a sound call, with those in clear that came encrypted by themselves. */
export const openMembers = ({ members }: Contract, sent: Record<string, string>) => {
  const opened = { ...sent }
  for (const { name, open } of members)
    if (open && name in sent) opened[name] = open(sent[name]!) ?? ''
  return opened
}
