import type { LocalizedText } from '../../i18n'
import { toFils, type Fils } from '../../utils/amounts'
import { withoutHiddenMarks } from '../../utils/inputRules'

/**
 * Reads a value from outside the client, and throws `Unreadable` when it has the wrong form. A
 * reader is the only description of a reply; the TypeScript type is inferred from it:
 *
 *     const card = record({ CardNumber: text, Status: or(text, '') })
 *     export type Card = ReadBy<typeof card>
 *     export const getCards = privateService('RudazaCardsList', 'TLP', [], rows(card))
 */
export type Read<Value> = (value: unknown) => Value
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type ReadBy<Reader extends Read<any>> = ReturnType<Reader>

export class Unreadable extends Error {}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** A text. Numbers are accepted too, since services write the same member either way. */
export const text: Read<string> = (value) => {
  if (typeof value === 'string') return value
  if (typeof value === 'number') return String(value)
  throw new Unreadable('no text')
}

/** A text that is not blank: for members without which a record is useless. */
export const nonEmptyText: Read<string> = (value) => {
  const read = text(value).trim()
  if (!read) throw new Unreadable('an empty text')
  return read
}

const GROUPED = /^-?\d{1,3}(,\d{3})+(\.\d*)?$/

/** A number, also one written as a text: "1,250.5". */
export const number: Read<number> = (value) => {
  const plain =
    typeof value === 'string' && GROUPED.test(value.trim()) ? value.replaceAll(',', '') : value
  const read = typeof plain === 'string' && plain.trim() ? Number(plain) : plain
  if (typeof read === 'number' && Number.isFinite(read)) return read
  throw new Unreadable('no number')
}

/** The fils in an amount of dinars. */
export const fils: Read<Fils> = (value) => {
  const read = toFils(text(value))
  if (Number.isNaN(read)) throw new Unreadable('no amount')
  return read
}

/** An amount of dinars, exactly as the server writes it. */
export const amountText: Read<string> = (value) => {
  fils(value)
  return text(value).trim()
}

/** A boolean, also written as a text or as 1 and 0. */
export const flag: Read<boolean> = (value) => {
  const read = String(value).toLowerCase()
  if (['true', '1'].includes(read)) return true
  if (['false', '0'].includes(read)) return false
  throw new Unreadable('neither true nor false')
}

export const anything: Read<unknown> = (value) => value

/** For replies whose data is not used. */
export const nothing: Read<void> = () => {}

/** Returns `instead` for a missing or unreadable value. */
export function or<Value>(read: Read<Value>, instead: NoInfer<Value>): Read<Value>
export function or<Value, Instead>(read: Read<Value>, instead: Instead): Read<Value | Instead>
export function or(read: Read<unknown>, instead: unknown): Read<unknown> {
  return (value) => {
    try {
      return value == null ? instead : read(value)
    } catch (error) {
      if (error instanceof Unreadable) return instead
      throw error
    }
  }
}

/** A missing value may be an empty text. */
const isMissing = (value: unknown) => value == null || value === ''

/** Rejects a missing value, which readers such as `rows` accept as an empty one. */
export const required =
  <Value>(read: Read<Value>): Read<Value> =>
  (value) => {
    if (isMissing(value)) throw new Unreadable('nothing')
    return read(value)
  }

/** Null for a missing value, which readers such as `rows` would read as an empty one. */
export const orNull =
  <Value>(read: Read<Value>): Read<Value | null> =>
  (value) =>
    isMissing(value) ? null : read(value)

/** A text in English and Arabic. If only one of them came, it is used for both. */
export const bothLanguages: Read<LocalizedText> = (value) => {
  if (!isRecord(value)) return { english: text(value), arabic: text(value) }
  const english = or(text, '')(value.english)
  const arabic = or(text, '')(value.arabic)
  if (!english && !arabic) throw new Unreadable('no text in any language')
  return { english: english || arabic, arabic: arabic || english }
}

/** A text that may be missing. It is empty then. */
export const optionalText = or(text, '')

/** A text that another person wrote, without the line breaks and marks that could make it look like several rows. */
export const othersText: Read<string> = (value) =>
  withoutHiddenMarks(optionalText(value)).replace(/\s+/g, ' ').trim()

/** The message of a reply for the holder. Some endpoints wrap it in a record. */
export const messageText: Read<string> = (value) =>
  optionalText(isRecord(value) ? value.message : value)

/** A text in English and Arabic that may be missing. It is empty then. */
export const optionalBothLanguages: Read<LocalizedText> = or(bothLanguages, {
  english: '',
  arabic: '',
})

/** A record with these members, each read by its own reader. Other members are dropped. */
export function record<Members extends Record<string, Read<unknown>>>(
  members: Members,
): Read<{ [Name in keyof Members]: ReadBy<Members[Name]> }> & { names?: string[] } {
  const readRecord = (value: unknown) => {
    if (!isRecord(value)) throw new Unreadable('no record')
    const read: Record<string, unknown> = {}
    for (const name in members) read[name] = members[name]!(value[name])
    return read as { [Name in keyof Members]: ReadBy<Members[Name]> }
  }
  return Object.assign(readRecord, { names: Object.keys(members) })
}

/**
 * A list. Unreadable rows are left out, so that one bad row does not lose the others, and so are
 * records without any of the members that are read. When no row is readable the whole list is
 * unreadable: its page must not say "You have no cards".
 */
export const rows =
  <Row>(row: Read<Row> & { names?: string[] }): Read<Row[]> =>
  (value) => {
    if (isMissing(value)) return []
    if (!Array.isArray(value)) throw new Unreadable('no list')
    const read: Row[] = []
    for (const one of value)
      try {
        if (row.names?.every((name) => Object(one)[name] == null)) continue
        read.push(row(one))
      } catch (error) {
        if (!(error instanceof Unreadable)) throw error
      }
    if (value.length && !read.length) throw new Unreadable('no row of the list')
    return read
  }

/**
 * A record of several lists. A missing list is empty, and so is an unreadable one while another has
 * rows. Otherwise the record is unreadable.
 */
export const someLists =
  <Lists extends Record<string, Read<unknown[]>>>(
    lists: Lists,
  ): Read<{ [Name in keyof Lists]: ReadBy<Lists[Name]> }> =>
  (value) => {
    const read: Record<string, unknown[] | undefined> = {}
    for (const name in lists) read[name] = or(lists[name]!, undefined)(Object(value)[name] ?? [])
    const given = Object.values(read)
    if (given.includes(undefined) && !given.some((list) => list?.length))
      throw new Unreadable('no list')
    for (const name in lists) read[name] ??= []
    return read as { [Name in keyof Lists]: ReadBy<Lists[Name]> }
  }

/** The first row of a list: some services wrap a single record that way. */
export const firstRow =
  <Row>(row: Read<Row>): Read<Row> =>
  (value) => {
    if (!Array.isArray(value)) throw new Unreadable('no list')
    return row(value[0])
  }

/** A value that a service sends as JSON text. */
export const inJson =
  <Value>(read: Read<Value>): Read<Value> =>
  (value) => {
    let written: unknown
    try {
      written = JSON.parse(text(value))
    } catch {
      throw new Unreadable('no JSON')
    }
    return read(written)
  }

/** Converts a value after reading it, for example to the names that the client uses. */
export const mapped =
  <Value, Mapped>(read: Read<Value>, map: (value: Value) => Mapped): Read<Mapped> =>
  (value) =>
    map(read(value))

/** A flag as "1" or "0", empty if it is missing. For flags that the client keeps as texts. */
export const flagCode = or(
  mapped(flag, (isSet) => (isSet ? '1' : '0')),
  '',
)
