import type { Dayjs } from 'dayjs'

/** "YYYY/MM/DD" in Latin digits whatever the language, as the card services take days. */
export const serverDay = (day: Dayjs) => day.locale('en').format('YYYY/MM/DD')
