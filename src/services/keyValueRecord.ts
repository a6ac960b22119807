import { anything, mapped, or, record, rows, text, type Read, type ReadBy } from './core/read'

const pairs = rows(record({ key: text, value: or(mapped(anything, String), '') }))

/**
 * Reads the details of a bill, which the server sends as a list of `{ key, value }`, into a record:
 * `keyValueRecord({ dueAmnt: or(nonEmptyText, '0'), dueDate: text })`. The first entry of a key counts,
 * and `nonEmptyText` treats an empty value as missing.
 */
export const keyValueRecord = <Members extends Record<string, Read<unknown>>>(
  members: Members,
): Read<{ [Name in keyof Members]: ReadBy<Members[Name]> }> =>
  mapped(pairs, (given) =>
    record(members)(Object.fromEntries(given.toReversed().map(({ key, value }) => [key, value]))),
  )
