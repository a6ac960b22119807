import { t } from '../../i18n'
import { required } from '../../utils/rules'

export const noDays = { fromDate: '', toDate: '' }

/** A statement needs both of its days. */
export const statementDay = () => ({
  rules: [required(t('TransactionHistory.EnterStatementDate'))],
})
