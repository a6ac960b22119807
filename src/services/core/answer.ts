/**
 * The outcome of a request:
 * - `done`: the server did what was asked.
 * - `refused`: the server refused, and `message` says why.
 * - `unknown`: no response came, or an unreadable one. The server may still have done the work.
 *
 * `code` is the service's result code: above 0 the work was done, otherwise it was not. It is NaN
 * where the reply had no code.
 */
export type Answer<Data = unknown> = Done<Data> | Refused | typeof unknown

export type Done<Data = unknown> = {
  outcome: 'done'
  data: Data
  message: string
  code: number
  /** Why a part of the data is missing, where it comes from several requests. */
  missing?: NoData
}
export type Refused = {
  outcome: 'refused'
  message: string
  code: number
  /** Another page is open now and says why. */
  isTold?: boolean
}

export type NoData = Refused | typeof unknown

export const unknown = { outcome: 'unknown' } as const

export const done = <Data>(data: Data, message = '', code = 1): Done<Data> => ({
  outcome: 'done',
  data,
  message,
  code,
})

export const refused = (message = '', code = NaN): Refused => ({
  outcome: 'refused',
  message,
  code,
})

/** The data of an answer, or undefined. For callers that continue the same way without data. */
export const dataOf = <Data>(answer: Answer<Data>) =>
  answer.outcome === 'done' ? answer.data : undefined

/** For callers that accept only the code 1, while the service's other callers accept any above 0. */
export const ifCodeOne = <Data>(answer: Answer<Data>): Answer<Data> =>
  answer.outcome === 'done' && answer.code !== 1 ? refused(answer.message, answer.code) : answer

/** For services that refuse by leaving out the data, even with a code above 0. */
export const ifGiven = <Data>(answer: Answer<Data | null>): Answer<Data> =>
  answer.outcome === 'done' && answer.data === null
    ? refused(answer.message, answer.code)
    : (answer as Answer<Data>)

/** All rows of several lists. A list that couldn't be read doesn't hide the others: `missing` has its reason. */
export function joinAnswers<Row>(answers: Answer<Row[]>[]): Answer<Row[]> {
  const rows = answers.flatMap((answer) => (answer.outcome === 'done' ? answer.data : []))
  const missing = answers.find((answer) => answer.outcome !== 'done')
  return missing && !rows.length ? missing : { ...done(rows), missing }
}

/** Converts the data of a `done` answer. Other answers are returned unchanged. */
export const mapAnswer = <Data, Mapped>(
  answer: Answer<Data>,
  map: (data: Data) => Mapped,
): Answer<Mapped> => (answer.outcome === 'done' ? { ...answer, data: map(answer.data) } : answer)
