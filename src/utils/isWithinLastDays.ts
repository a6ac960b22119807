import dayjs from 'dayjs'

/** Whether a time lies in the last days: both ends, the future and what is no time are outside. */
export function isWithinLastDays(time: string | null | undefined, days: number) {
  const then = dayjs(time || null)
  return then.isAfter(dayjs().subtract(days, 'day')) && then.isBefore(dayjs())
}
