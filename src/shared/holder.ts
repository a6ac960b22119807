import { isRTL, t } from '../i18n'
import type { UserSettings } from '../store/accountSlices'

const words = (name = '') => name.split(' ').filter(Boolean)

/** The holder's name in the current language, if the server has it. `fullName` is in the language of the sign-in. */
export function nameOf({ fullName, FullNameAr, FullNameEn }: UserSettings) {
  const isSwitched = !isRTL() && /[\u0600-\u06FF]/.test(fullName ?? '')
  return (isRTL() ? FullNameAr : isSwitched && FullNameEn) || fullName
}

/** The initials of the first and the last name. */
export function getFirstLetters(fullName?: string) {
  const names = words(fullName)
  const letters = [names[0], names.at(-1)].map((name) => [...(name ?? '')][0] ?? '')
  // Without a separator, Arabic letters would join to a word.
  return letters.join(isRTL() ? '\u200c' : '').toLocaleUpperCase() || 'NA'
}

/** "Good Morning, Leila" */
export function getGreeting(holder: UserSettings, now = new Date()) {
  const greeting = t(now.getHours() < 12 ? 'General.GoodMorning' : 'General.GoodEvening')
  const [name = ''] = words(nameOf(holder))
  return `${greeting.trim()} ${name}`.trim()
}
