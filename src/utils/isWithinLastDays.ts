import dayjs from 'dayjs'
import { serverNow } from './serverClock'

/**
 * Whether a time of the server lies within the last days. A time ahead of the clock does too: it may be
 * the phone's, which may be slow, or in a time zone behind Jordan's. False for an invalid time.
 */
export const isWithinLastDays = (time: string | null | undefined, days: number) =>
  dayjs(time || null).isAfter(dayjs(serverNow()).subtract(days, 'day'))
