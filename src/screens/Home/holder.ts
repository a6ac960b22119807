import { isRTL, t } from '../../i18n'
import type { UserSettings } from '../../store/accountSlices'
import { useAppSelector } from '../../store/store'
import { numbersToStarsReplaceRegEx } from '../../utils/inputRules'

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

const grouped = (amount: string) => amount.replace(/\B(?=(\d{3})+(?!\d))/g, ',')

/** An amount as the holder wants to see it: "1,250.750", or "****.***". */
export function shownBalance(balance: string | number, isShown: boolean) {
  const amount = Number(balance) ? String(balance) : '0'
  if (!isShown) return numbersToStarsReplaceRegEx(amount)
  const [whole, fraction] = amount.split('.')
  return [grouped(whole!), fraction].filter((part) => part !== undefined).join('.')
}

/** The latest balance, which until the first answer is the one that came with the sign-in. */
export const useBalance = () =>
  useAppSelector(({ userBalance, userSettings }) => {
    const isRead = !Number.isNaN(userBalance.userBalance)
    return isRead ? userBalance.userBalance : (userSettings.UserSettings.balance ?? '')
  })
