import { t } from '../../../i18n'

/** "Resend code in 42 sec" */
export const countdown = (seconds: number) =>
  `${t('NewRegistration.ResendCode')} ${seconds} ${t('NewRegistration.sec')}`
