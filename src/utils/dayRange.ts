import { getMoment } from './dates'

const toDay = (text: string) => getMoment(text).result.startOf('day').toDate()

/**
 * The first and last day of a date picker, and the day it starts with: the wanted one, or the
 * nearest within the range. Dates come in any format of the server; an empty one is today.
 */
export function dayRange(wanted: string, minimum: string, maximum: string) {
  const [day, first, last] = [toDay(wanted), toDay(minimum), toDay(maximum)]
  return { first, last, start: day < first ? first : day > last ? last : day }
}
