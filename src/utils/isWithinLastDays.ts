import dayjs from 'dayjs'

/**
 * Whether a time lies within the last days, exclusive of both ends. False for a time in the future
 * and for an invalid one.
 */
export function isWithinLastDays(time: string | null | undefined, days: number) {
  const then = dayjs(time || null)
  return then.isAfter(dayjs().subtract(days, 'day')) && then.isBefore(dayjs())
}
