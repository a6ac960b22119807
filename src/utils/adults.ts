import { readDate, jordanNow } from './dates'

/** Only adults may hold a wallet. */
const ADULT_AGE = 18

/** Whether somebody with this birth date is an adult. A date that can't be read is not refused. */
export const isAdult = (birthDate: string) =>
  !readDate(birthDate)?.result.add(ADULT_AGE, 'year').isAfter(jordanNow())

/** Whether somebody is an adult by the end of this year, which is enough to open a wallet. */
export function isAdultThisYear(birthDate: string) {
  const born = readDate(birthDate)?.result
  return !born || jordanNow().year() - born.year() >= ADULT_AGE
}

/** The latest birth date of an adult, for date fields. */
export const lastAdultBirthDate = () => jordanNow().subtract(ADULT_AGE, 'year').format('YYYY-MM-DD')
