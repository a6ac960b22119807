import type { IncomingHttpHeaders } from 'node:http'
import { readContract, type Contract, type ParamsOf } from './contract'
import type { Seed, State, Wallet } from './state'
import type { Both, Language } from './texts'

export type UploadedFile = { name: string; type: string; bytes: Uint8Array }

/** The argument of a service's handler. */
export type Call<Params = Record<string, string>> = {
  state: State
  /** The parameters as the contract declares them, decrypted. */
  params: Params
  headers: IncomingHttpHeaders
  files: UploadedFile[]
  /** The language that the call asks for. It may differ from the phone's. */
  language: Language
  phoneLanguage: Language
  /** The signed-in holder's wallet. Reading it refuses the call if nobody is signed in. */
  readonly wallet: Wallet
  /** The call has the right PIN or password, or the flag that lets the middleware add it. */
  authorised: boolean
  sendSms(number: string, text: Both): void
  /** Stores a file and returns its path for the client. */
  keepFile(folder: string, file: UploadedFile): string
}

/**
 * A handler returns only its result. The bridge sends it as `Data` of a successful reply, REST as `data` of
 * an envelope. On the bridge, texts in both languages are reduced to the language of the call.
 */
export type Service = { contract: Contract; answer: (call: Call) => unknown } & Judged

type Judged = {
  /**
   * What tells a client that the call succeeded, where it isn't a code above 0. The sandbox then sends the codes
   * that mislead a client which judges otherwise:
   * - `one`: only the code 1. Refusals have the code 2.
   * - `data`: the data. A reply that has some comes with the code 0.
   * - `list`: the list. Every one comes with the code 0, also an empty one.
   */
  success?: 'one' | 'data' | 'list'
}

/**
 * A service for the signed-in holder: `service('TL', 'Amount BParty Notes {Password}', ({ params }) => …)`.
 * The letters name what the middleware adds: user token, language, password, PIN (N), user PIN.
 * `contract.ts` explains how the parameters are written. A call that breaks the contract is refused before
 * it reaches the handler.
 */
export const service = <Members extends string>(
  flags: string,
  members: Members,
  answer: (call: Call<ParamsOf<Members>>) => unknown,
  judged: Judged = {},
): Service => ({
  contract: readContract(flags, members),
  answer: answer as unknown as Service['answer'],
  ...judged,
})

/** A service that can be called before sign-in. */
export const openService = <Members extends string>(
  members: Members,
  answer: (call: Call<ParamsOf<Members>>) => unknown,
  judged?: Judged,
) => service('', members, answer, judged)

/* eslint-disable @typescript-eslint/no-explicit-any -- REST carries any JSON */
export type Endpoint = {
  contract: Contract
  /** The body holds the parameters directly, without a `requestObj` around them. */
  isBare: boolean
  answer: (call: Call<any>) => unknown
}

/**
 * A REST endpoint: `endpoint('walletID* loginLogs', ({ params }) => …)`. The parameters are in the body's
 * `requestObj`, or in the query of a GET or an upload, in any order.
 */
export const endpoint = <Members extends string>(
  members: Members,
  answer: (call: Call<ParamsOf<Members, any>>) => unknown,
): Endpoint => ({ contract: readContract('', `~ ${members}`), isBare: false, answer })

/** A REST endpoint whose body holds the parameters directly. */
export const bareEndpoint = <Members extends string>(
  members: Members,
  answer: (call: Call<ParamsOf<Members, any>>) => unknown,
): Endpoint => ({ ...endpoint(members, answer), isBare: true })
/* eslint-enable @typescript-eslint/no-explicit-any */

export type Area = {
  /** The area's part of the state after a reset. */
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
    readonly response?: number,
  ) {
    super(typeof text === 'string' ? text : text.english)
  }
}

/** A call that only a faulty client makes. It is refused and logged, and the road that made it fails. */
export class Breach extends Refusal {}

/** Refuses a call that only a faulty client makes. The text is for the client's developers. */
export function breach(text: string): never {
  throw new Breach(text, 0)
}

/** Refuses the call: with `Response` and `Msg` on the bridge, with `succeeded: false` in REST. */
export function refuse(text: Both | string, response?: number): never {
  throw new Refusal(text, response)
}

export class Reply {
  constructor(readonly members: Record<string, unknown>) {}
}

/** A REST body that is a list without an envelope. */
export class BareList {
  constructor(readonly rows: unknown[]) {}
}

/**
 * Sets members of the reply itself. On the bridge they override those of a successful `MWResponse`
 * (`reply({ Msg: both('Sent', 'أُرسلت') })`). In REST they are the whole body.
 */
export const reply = (members: Record<string, unknown>) => new Reply(members)

/** On the bridge: no reply at all in a successful envelope, as some services answer when there is nothing to tell. */
export const emptyReply = new Reply({})

/** A REST envelope. Some endpoints return a second one inside the first: their handlers return it. */
export const envelope = (data: unknown, msg: Both | string = 'Success', succeeded = true) => ({
  succeeded,
  msg,
  data,
})

const matchesText = (row: object, search: string) =>
  JSON.stringify(Object.values(row)).toLowerCase().includes(search.toLowerCase())

/** The query parameters of all `<entity>/Get` endpoints. */
export const listQuery =
  'PageNumber PageSize searchValue sortingField sortDirection=ascend|descend SelectorValue IsExport=true|false IsEnabled=1'

/** An `<entity>/Get` endpoint, which searches, sorts and pages its rows. */
export const entityList = <Row extends object>(
  rows: (state: State, language: Language) => Row[],
  matches: (row: Row, search: string) => boolean = matchesText,
) =>
  endpoint(listQuery, ({ state, params, language }) => {
    const { searchValue, sortingField, sortDirection, PageNumber, PageSize } = params
    const found = rows(state, language).filter((row) => !searchValue || matches(row, searchValue))
    const field = String(sortingField).replace(/^./, (letter) => letter.toLowerCase())
    const value = (row: Row) => (row as Record<string, unknown>)[field] as string | number
    // Rows that don't have the field, such as "Created", keep their order, which is that of creation.
    if (found.every((row) => field in row))
      found.sort((a, b) => (value(a) < value(b) ? -1 : value(a) > value(b) ? 1 : 0))
    if (sortDirection === 'descend') found.reverse()
    const size = Number(PageSize) || found.length
    const start = (Number(PageNumber) || 0) * size
    return { items: found.slice(start, start + size), totalCount: found.length }
  })
