import type { IncomingHttpHeaders } from 'node:http'
import { readContract, type Contract, type ParamsOf } from './contract'
import type { Seed, State, Wallet } from './state'
import type { Both, Language } from './texts'

export type UploadedFile = { name: string; type: string; bytes: Uint8Array }

/** What a service is given. */
export type Call<Params = Record<string, string>> = {
  state: State
  /** What was sent, as the contract has it, with all of it in clear. */
  params: Params
  headers: IncomingHttpHeaders
  files: UploadedFile[]
  /** The language that the call asks for; the phone's own may differ. */
  language: Language
  phoneLanguage: Language
  /** The signed-in holder. Reading it refuses the call when there is none. */
  readonly wallet: Wallet
  /** The holder gave the PIN or password, or let the middleware supply it. */
  authorised: boolean
  sendSms(number: string, text: Both): void
  /** Keeps a file and gives the path under which the client finds it. */
  keepFile(folder: string, file: UploadedFile): string
}

/**
 * Gives the result alone: the bridge wraps it as `Data` of an accepted reply, REST as `data` of an
 * envelope. Texts in both languages reach a bridge caller in the language of the call.
 */
export type Service = { contract: Contract; answer: (call: Call) => unknown }

/**
 * A service for the signed-in holder: `service('TL', 'Amount BParty Notes {Password}', ({ params }) => …)`.
 * The letters name what the client leaves to us: user token, language, password, pin, user PIN.
 * `contract.ts` says how members are written. A call that breaks this never reaches the service.
 */
export const service = <Members extends string>(
  flags: string,
  members: Members,
  answer: (call: Call<ParamsOf<Members>>) => unknown,
): Service => ({
  contract: readContract(flags, members),
  answer: answer as unknown as Service['answer'],
})

/** A service that is open before sign-in. */
export const openService = <Members extends string>(
  members: Members,
  answer: (call: Call<ParamsOf<Members>>) => unknown,
) => service('', members, answer)

/* eslint-disable @typescript-eslint/no-explicit-any -- REST carries any JSON */
export type Endpoint = {
  contract: Contract
  /** The body holds the members themselves, with no `requestObj` around them. */
  isBare: boolean
  answer: (call: Call<any>) => unknown
}

/**
 * An endpoint beside the bridge: `endpoint('walletID* loginLogs', ({ params }) => …)`. Its members
 * come in the body's `requestObj`, or in the query of a GET or an upload, and in any order.
 */
export const endpoint = <Members extends string>(
  members: Members,
  answer: (call: Call<ParamsOf<Members, any>>) => unknown,
): Endpoint => ({ contract: readContract('', `~ ${members}`), isBare: false, answer })

/** An endpoint whose members are the body. */
export const bareEndpoint = <Members extends string>(
  members: Members,
  answer: (call: Call<ParamsOf<Members, any>>) => unknown,
): Endpoint => ({ ...endpoint(members, answer), isBare: true })
/* eslint-enable @typescript-eslint/no-explicit-any */

export type Area = {
  /** This area's members of the state, as they are after a reset. */
  seed?: Seed
  /** Services of the private bridge, by name. */
  private?: Record<string, Service>
  /** Services of the public bridge, by name. */
  public?: Record<string, Service>
  /** Endpoints by method and path, such as "POST ApplicationUser/Login". */
  rest?: Record<`${'GET' | 'POST' | 'PUT' | 'DELETE'} ${string}`, Endpoint>
}

export const defineArea = (area: Area) => area

export class Refusal extends Error {
  constructor(
    readonly text: Both | string,
    readonly response: number,
  ) {
    super(typeof text === 'string' ? text : text.english)
  }
}

/** A refusal that is the client's fault: the log keeps it, and the road that caused it fails. */
export class Breach extends Refusal {}

/** Refuses what no sound client asks. The text is for its developers. */
export function breach(text: string): never {
  throw new Breach(text, 0)
}

/** Ends the call with a refusal: `Response` and `Msg` on the bridge, `succeeded` false for REST. */
export function refuse(text: Both | string, response = 0): never {
  throw new Refusal(text, response)
}

export class Reply {
  constructor(readonly members: Record<string, unknown>) {}
}

/** A REST body that is a list, without an envelope around it. */
export class BareList {
  constructor(readonly rows: unknown[]) {}
}

/**
 * A reply with members of its own. On the bridge they are laid over an accepted `MWResponse`
 * (`reply({ Msg: both('Sent', 'أُرسلت') })`); for REST they are the whole body.
 */
export const reply = (members: Record<string, unknown>) => new Reply(members)

/** A REST envelope. Endpoints read one level deeper return one as their result. */
export const envelope = (data: unknown, msg: Both | string = 'Success', succeeded = true) => ({
  succeeded,
  msg,
  data,
})

const matchesText = (row: object, search: string) =>
  JSON.stringify(Object.values(row)).toLowerCase().includes(search.toLowerCase())

/** The query of every list. */
export const listQuery =
  'PageNumber PageSize searchValue sortingField sortDirection=ascend|descend SelectorValue IsExport=true|false IsEnabled=1'

/** The answer to `<entity>/Get`: searched, sorted and cut into pages as the query asks. */
export const entityList = <Row extends object>(
  rows: (state: State, language: Language) => Row[],
  matches: (row: Row, search: string) => boolean = matchesText,
) =>
  endpoint(listQuery, ({ state, params, language }) => {
    const { searchValue, sortingField, sortDirection, PageNumber, PageSize } = params
    const found = rows(state, language).filter((row) => !searchValue || matches(row, searchValue))
    const field = String(sortingField).replace(/^./, (letter) => letter.toLowerCase())
    const value = (row: Row) => (row as Record<string, unknown>)[field] as string | number
    // Rows without the field, such as "Created", stand in the order they were made.
    if (found.every((row) => field in row))
      found.sort((a, b) => (value(a) < value(b) ? -1 : value(a) > value(b) ? 1 : 0))
    if (sortDirection === 'descend') found.reverse()
    const size = Number(PageSize) || found.length
    const start = (Number(PageNumber) || 0) * size
    return { items: found.slice(start, start + size), totalCount: found.length }
  })
