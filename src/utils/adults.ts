import dayjs from 'dayjs'
import { readDate } from './dates'

/** Only adults may hold a wallet. */
const ADULT_AGE = 18

/** Whether somebody with this birth date is an adult. A date that can't be read is not refused. */
export const isAdult = (birthDate: string) =>
  !readDate(birthDate)?.result.add(ADULT_AGE, 'year').isAfter(dayjs())

/** The latest birth date of an adult, for date fields. */
export const lastAdultBirthDate = () => dayjs().subtract(ADULT_AGE, 'year').format('YYYY-MM-DD')
