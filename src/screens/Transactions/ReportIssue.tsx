import { t } from '../../i18n'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { useForm } from '../../shared/useForm'

/** This form sends nothing yet: the server has no service for it. */
export function ReportIssue() {
  const { field } = useForm({ initial: { number: '', issue: '' } })
  return (
    <FormScreen
      title={t('TransactionHistory.ReportIssue')}
      heading={t('TransactionHistory.ReportIssue')}
      text={t('TransactionHistory.ReportIssueReason')}
      footer={<VQButton type="solid" title={t('TransactionHistory.SendReport')} disabled />}
    >
      <VQTextField
        title={t('TransactionHistory.AddContactNumber')}
        isFocus={false}
        placeholder={t('TransactionHistory.AddContactNumberHere')}
        keyboardType="phone-pad"
        {...field('number')}
      />
      <VQTextField
        title={t('TransactionHistory.DescribeIssue')}
        isFocus={false}
        placeholder={t('TransactionHistory.writeHere')}
        multiline
        height={140}
        {...field('issue')}
      />
    </FormScreen>
  )
}
