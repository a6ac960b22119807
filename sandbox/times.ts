const DAY = 86_400_000
/** Jordan is three hours ahead of UTC all year. */
const UTC_OFFSET = 3 * 3_600_000

/** The current time of day, a number of days ago. */
export const daysAgo = (days: number) => new Date(Date.now() - days * DAY).toISOString()

/** A time of day in Jordan, a number of days ago: `clockTime(5, '18:30')`. */
export const clockTime = (days: number, hour: string) =>
  `${new Date(Date.now() + UTC_OFFSET - days * DAY).toISOString().slice(0, 10)}T${hour}:00+03:00`

/** A date whose UTC methods return Jordan's local time. */
export const inJordan = (time: string | number) => new Date(new Date(time).getTime() + UTC_OFFSET)

/** The parts of a time in Jordan, as texts with leading zeros. */
export function jordanTime(time: string) {
  const local = inJordan(time).toISOString()
  const [year, month, day, hour, minute, second] = local.split(/\D/) as [
    string,
    string,
    string,
    string,
    string,
    string,
  ]
  return { year, month, day, hour, minute, second }
}

function twelveHours({ hour, minute, second }: ReturnType<typeof jordanTime>) {
  const half = Number(hour) < 12 ? 'AM' : 'PM'
  return { hour: Number(hour) % 12 || 12, rest: `${minute}:${second} ${half}` }
}

/** Formats a time like "3/14/2026 04:05:00 PM". */
export function monthFirstTime(time: string) {
  const parts = jordanTime(time)
  const { hour, rest } = twelveHours(parts)
  const { year, month, day } = parts
  return `${Number(month)}/${Number(day)}/${year} ${String(hour).padStart(2, '0')}:${rest}`
}

/** Formats a time like "14/03/2026 4:05:00 PM". */
export function dayFirstTime(time: string) {
  const parts = jordanTime(time)
  const { hour, rest } = twelveHours(parts)
  return `${parts.day}/${parts.month}/${parts.year} ${hour}:${rest}`
}
