import { readDate, jordanNow } from './dates'

/** Only adults may hold a wallet. */
const ADULT_AGE = 18

/** Whether somebody with this birth date is an adult. A date that can't be read is not refused. */
export const isAdult = (birthDate: string) =>
  !readDate(birthDate)?.result.add(ADULT_AGE, 'year').isAfter(jordanNow())

/** The latest birth date of an adult, for date fields. */
export const lastAdultBirthDate = () => jordanNow().subtract(ADULT_AGE, 'year').format('YYYY-MM-DD')
