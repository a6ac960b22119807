import { t } from '../i18n'
import { strongPasswordRegEx } from '../utils/inputRules'
import { matches, required } from '../utils/rules'
import type { FieldRecords } from './formState'

export const emptyPassword = { password: '', confirmPassword: '' }

/** Rejects Arabic letters, which passwords can't contain. */
const filter = (text: string, before: string) => (/[\u0600-\u06FF]/.test(text) ? before : text)

export const newPasswordFields = (): FieldRecords<typeof emptyPassword> => ({
  password: {
    filter,
    rules: [
      required(t('profile.enterPassword')),
      matches(strongPasswordRegEx, t('profile.strongPassword')),
    ],
  },
  confirmPassword: {
    filter,
    rules: [
      (text) => !text && t('profile.enterPassword'),
      (text, { password }) => !!password && text !== password && t('profile.samePassword'),
    ],
  },
})
