import { t } from '../i18n'
import { strongPasswordRegEx } from '../utils/inputRules'

type Texts = { password: string; confirmPassword: string }
/** What is typed, and what is wrong with it; an empty text means nothing. */
type PasswordEntry = { values: Texts; errors: Texts }

const empty = { password: '', confirmPassword: '' }
export const emptyPasswordEntry: PasswordEntry = { values: empty, errors: empty }

/** The entry after a change of one field. Arabic letters never get into a password. */
export function typePassword(entry: PasswordEntry, name: keyof Texts, text: string): PasswordEntry {
  if (/[\u0600-\u06FF]/.test(text)) return entry
  const values = { ...entry.values, [name]: text }
  const errors = { ...entry.errors }
  const isSame = values.password === values.confirmPassword

  if (name === 'confirmPassword') {
    const mistake = text ? t('profile.samePassword') : t('profile.enterPassword')
    errors.confirmPassword = isSame ? '' : mistake
  } else if (strongPasswordRegEx(text)) {
    errors.password = ''
    errors.confirmPassword = isSame || !values.confirmPassword ? '' : t('profile.samePassword')
  } else errors.password = text ? t('profile.strongPassword') : t('profile.enterPassword')
  return { values, errors }
}

/** Whether the new password can be sent; if not, the entry says why. */
export function submitPassword({ values, errors }: PasswordEntry) {
  const { password, confirmPassword } = values
  const found: Partial<Texts> = {}
  if (!password.trim()) found.password = t('profile.enterPassword')
  else if (!strongPasswordRegEx(password)) found.password = t('profile.strongPassword')
  if (!confirmPassword) found.confirmPassword = t('profile.enterPassword')
  return {
    entry: { values, errors: { ...errors, ...found } },
    isAccepted: !found.password && password === confirmPassword,
  }
}
