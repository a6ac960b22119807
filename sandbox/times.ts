const DAY = 86_400_000
/** Jordan keeps one time all year, three hours ahead of the world's. */
const AHEAD = 3 * 3_600_000

/** The time some days ago. */
export const daysAgo = (days: number) => new Date(Date.now() - days * DAY).toISOString()

/** An hour of a day in Jordan, such as "18:30" five days ago. */
export const clockTime = (days: number, hour: string) =>
  `${new Date(Date.now() + AHEAD - days * DAY).toISOString().slice(0, 10)}T${hour}:00+03:00`

/** A time whose UTC parts are those that a clock in Jordan shows. */
export const inJordan = (time: string | number) => new Date(new Date(time).getTime() + AHEAD)

/** The parts of a time as a clock in Jordan shows it, two digits each and the year's four. */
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

/** Month first and with a clock of twelve hours, such as "3/14/2026 04:05:00 PM". */
export function monthFirstTime(time: string) {
  const parts = jordanTime(time)
  const { hour, rest } = twelveHours(parts)
  const { year, month, day } = parts
  return `${Number(month)}/${Number(day)}/${year} ${String(hour).padStart(2, '0')}:${rest}`
}

/** Day first and with a clock of twelve hours, such as "14/03/2026 4:05:00 PM". */
export function dayFirstTime(time: string) {
  const parts = jordanTime(time)
  const { hour, rest } = twelveHours(parts)
  return `${parts.day}/${parts.month}/${parts.year} ${hour}:${rest}`
}
