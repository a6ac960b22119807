import { t } from '../../i18n'

/** How often a group request is repeated, with the server's codes. */
export const frequencies = () => [
  { value: 'Daily', code: '1', text: t('RequestMoney.Daily') },
  { value: 'Weekly', code: '2', text: t('RequestMoney.Weekly') },
  { value: 'Monthly', code: '3', text: t('RequestMoney.Monthly') },
]
