import dayjs from 'dayjs'

/**
 * Whether a time of the server lies within the last days. A time ahead of the phone's clock does too:
 * the clock may be slow, or the phone in a time zone behind Jordan's. False for an invalid time.
 */
export const isWithinLastDays = (time: string | null | undefined, days: number) =>
  dayjs(time || null).isAfter(dayjs().subtract(days, 'day'))
