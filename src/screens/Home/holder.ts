import { isRTL, t } from '../../i18n'
import type { UserSettings } from '../../store/accountSlices'

const words = (name = '') => name.split(' ').filter(Boolean)

/** The initials of the first and the last name. */
export function getFirstLetters(fullName?: string) {
  const names = words(fullName)
  const letters = [names[0], names.at(-1)].map((name) => [...(name ?? '')][0] ?? '')
  return letters.join('').toLocaleUpperCase() || 'NA'
}

/** "Good Morning, Leila" */
export function getGreeting({ fullName, FullNameAr }: UserSettings, now = new Date()) {
  const greeting = t(now.getHours() < 12 ? 'General.GoodMorning' : 'General.GoodEvening')
  const [name = ''] = words((isRTL() && FullNameAr) || fullName)
  return `${greeting.trim()} ${name}`.trim()
}
