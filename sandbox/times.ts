const DAY = 86_400_000
/** Jordan keeps one time all year, three hours ahead of the world's. */
const AHEAD = 3 * 3_600_000

/** The time some days ago. */
export const daysAgo = (days: number) => new Date(Date.now() - days * DAY).toISOString()

/** An hour of a day in Jordan, such as "18:30" five days ago. */
export const clockTime = (days: number, hour: string) =>
  `${new Date(Date.now() + AHEAD - days * DAY).toISOString().slice(0, 10)}T${hour}:00+03:00`

/** The parts of a time as a clock in Jordan shows it, two digits each and the year's four. */
export function jordanTime(time: string) {
  const local = new Date(Date.parse(time) + AHEAD).toISOString()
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

/** Month first and with a clock of twelve hours, such as "3/14/2026 04:05:00 PM". */
export function monthFirstTime(time: string) {
  const { year, month, day, hour, minute, second } = jordanTime(time)
  const twelve = String(Number(hour) % 12 || 12).padStart(2, '0')
  const half = Number(hour) < 12 ? 'AM' : 'PM'
  return `${Number(month)}/${Number(day)}/${year} ${twelve}:${minute}:${second} ${half}`
}
