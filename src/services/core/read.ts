import type { LocalizedText } from '../../i18n'
import { toFils, type Fils } from '../../utils/amounts'

/**
 * Reads a value that came from outside, and throws `Unreadable` when it is not what it should be.
 * A reader is the only place that says what a reply looks like; its type follows from it:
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

/** A text. Numbers are welcome: services write the same member in both ways. */
export const text: Read<string> = (value) => {
  if (typeof value === 'string') return value
  if (typeof value === 'number') return String(value)
  throw new Unreadable('no text')
}

/** A text with something in it: for members without which a record is worth nothing. */
export const nonEmptyText: Read<string> = (value) => {
  const read = text(value).trim()
  if (!read) throw new Unreadable('an empty text')
  return read
}

/** A number, also one written as a text. */
export const number: Read<number> = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value
  if (typeof read === 'number' && Number.isFinite(read)) return read
  throw new Unreadable('no number')
}

/** The fils in an amount of dinars. */
export const fils: Read<Fils> = (value) => {
  const read = toFils(text(value))
  if (Number.isNaN(read)) throw new Unreadable('no amount')
  return read
}

/** True and false, also as a text or as 1 and 0. */
export const flag: Read<boolean> = (value) => {
  const read = String(value).toLowerCase()
  if (['true', '1'].includes(read)) return true
  if (['false', '0'].includes(read)) return false
  throw new Unreadable('neither true nor false')
}

export const anything: Read<unknown> = (value) => value

/** For replies whose data the client has no use for. */
export const nothing: Read<void> = () => {}

/** What is missing or unreadable becomes `instead`. */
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

/** Refuses a missing value, which most readers of lists and texts take for an empty one. */
export const required =
  <Value>(read: Read<Value>): Read<Value> =>
  (value) => {
    if (value == null) throw new Unreadable('nothing')
    return read(value)
  }

/** A text in both languages. One that came in a single language serves for both. */
export const bothLanguages: Read<LocalizedText> = (value) => {
  if (!isRecord(value)) return { english: text(value), arabic: text(value) }
  const english = or(text, '')(value.english)
  const arabic = or(text, '')(value.arabic)
  if (!english && !arabic) throw new Unreadable('no text in any language')
  return { english: english || arabic, arabic: arabic || english }
}

/** A text that may be missing. */
export const optionalText = or(text, '')

/** What an answer says to the holder. Some endpoints wrap it in a record. */
export const messageText: Read<string> = (value) =>
  optionalText(isRecord(value) ? value.message : value)

/** The same in both languages. */
export const optionalBothLanguages: Read<LocalizedText> = or(bothLanguages, {
  english: '',
  arabic: '',
})

/** The members that are named, each read in its own way; others are dropped. */
export const record =
  <Members extends Record<string, Read<unknown>>>(
    members: Members,
  ): Read<{ [Name in keyof Members]: ReadBy<Members[Name]> }> =>
  (value) => {
    if (!isRecord(value)) throw new Unreadable('no record')
    const read: Record<string, unknown> = {}
    for (const name in members) read[name] = members[name]!(value[name])
    return read as { [Name in keyof Members]: ReadBy<Members[Name]> }
  }

/**
 * A list. A row that can't be read is left out: it must not cost the others. A list of nothing else is
 * unreadable, so that its page does not say "You have no cards".
 */
export const rows =
  <Row>(row: Read<Row>): Read<Row[]> =>
  (value) => {
    if (value == null) return []
    if (!Array.isArray(value)) throw new Unreadable('no list')
    const read: Row[] = []
    for (const one of value)
      try {
        read.push(row(one))
      } catch (error) {
        if (!(error instanceof Unreadable)) throw error
      }
    if (value.length && !read.length) throw new Unreadable('no row of the list')
    return read
  }

/**
 * A record of several lists. Each may be missing or unreadable without costing the others, but a record
 * without any of them is none.
 */
export const someLists =
  <Lists extends Record<string, Read<unknown>>>(
    lists: Lists,
  ): Read<{ [Name in keyof Lists]: ReadBy<Lists[Name]> }> =>
  (value) => {
    const read: Record<string, unknown> = {}
    for (const name in lists) read[name] = or(lists[name]!, undefined)(Object(value)[name])
    if (Object.values(read).every((list) => list === undefined)) throw new Unreadable('no list')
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

/** What a service writes as JSON inside a text. */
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

/** The same value in the words of the client. */
export const mapped =
  <Value, Mapped>(read: Read<Value>, map: (value: Value) => Mapped): Read<Mapped> =>
  (value) =>
    map(read(value))
