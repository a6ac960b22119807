/**
 * What came of asking the server:
 * - `done`: it did what was asked.
 * - `refused`: it said no, and `message` says why.
 * - `unknown`: no answer came, or none that can be read. The work may have been done all the same.
 *
 * `code` is the service's own number for its answer: above 0 it did the work, 0 and below it did not. It
 * is NaN where no service gave one, so that nothing is read into it.
 */
export type Answer<Data = unknown> = Done<Data> | Refused | typeof unknown

export type Done<Data = unknown> = {
  outcome: 'done'
  data: Data
  message: string
  code: number
}
export type Refused = { outcome: 'refused'; message: string; code: number }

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

/** What the server gave, or nothing. For callers who go on in the same way without it. */
export const dataOf = <Data>(answer: Answer<Data>) =>
  answer.outcome === 'done' ? answer.data : undefined

/** The answer with other data, where there is data. */
export const mapAnswer = <Data, Mapped>(
  answer: Answer<Data>,
  map: (data: Data) => Mapped,
): Answer<Mapped> => (answer.outcome === 'done' ? { ...answer, data: map(answer.data) } : answer)
