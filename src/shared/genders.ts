import { t } from '../i18n'

/** The options of a question for the gender, by the server's codes. */
export const genders = () => [
  { value: '1', text: t('NewRegistration.Male') },
  { value: '2', text: t('NewRegistration.Female') },
]

/** The text of the server's code; empty for any other value. */
export const genderText = (code: string) =>
  genders().find(({ value }) => value === code)?.text ?? ''
