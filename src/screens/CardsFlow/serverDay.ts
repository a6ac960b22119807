import type { Dayjs } from 'dayjs'

/** Formats a date for the card services: "YYYY/MM/DD", with Latin digits in Arabic too. */
export const serverDay = (day: Dayjs) => day.locale('en').format('YYYY/MM/DD')
