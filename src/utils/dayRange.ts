import { getMoment } from './dates'

const toDay = (text: string) => getMoment(text).result.startOf('day').toDate()

/**
 * The days to choose from, and the one to begin with: what is wanted, or the limit that lies
 * nearest. Dates come in any of the forms that the server writes; an empty one is today.
 */
export function dayRange(wanted: string, minimum: string, maximum: string) {
  const [day, first, last] = [toDay(wanted), toDay(minimum), toDay(maximum)]
  return { first, last, start: day < first ? first : day > last ? last : day }
}
