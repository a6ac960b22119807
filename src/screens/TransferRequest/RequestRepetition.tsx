import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { groupRequest } from './groupRequest'

/** Whether a group is asked once, and until when, or again and again, and from when on. */
export function RequestRepetition() {
  const page = useDraftPage(groupRequest, 'RequestRepetition')
  return (
    <FormScreen
      title={t('RequestMoney.GroupMoneyRequest')}
      footer={<VQButton type="solid" title={t('RequestMoney.Next')} onPress={page.submit} />}
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
