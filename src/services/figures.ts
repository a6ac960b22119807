import { mapped, or, record, rows, text, type Read, type ReadBy } from './core/read'

const pairs = rows(record({ key: text, value: or(text, '') }))

/**
 * The figures of a bill, which come as a list of `{ key, value }`. The first of a key counts; an empty
 * one is as good as none: `figures({ dueAmnt: or(filled, '0'), dueDate: text })`.
 */
export const figures = <Members extends Record<string, Read<unknown>>>(
  members: Members,
): Read<{ [Name in keyof Members]: ReadBy<Members[Name]> }> =>
  mapped(pairs, (given) =>
    record(members)(Object.fromEntries(given.toReversed().map(({ key, value }) => [key, value]))),
  )
