import { t } from '../../i18n'
import { required } from '../../utils/rules'

export const noDays = { fromDate: '', toDate: '' }

/** The form field of a statement's first or last day, both of which are required. */
export const statementDay = () => ({
  rules: [required(t('TransactionHistory.EnterStatementDate'))],
})
