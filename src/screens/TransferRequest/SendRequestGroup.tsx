import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { groupRequest } from './groupRequest'

/** The first page of a group request: occasion, name and amount. */
export function SendRequestGroup() {
  const page = useDraftPage(groupRequest, 'SendRequestGroup')
  return (
    <FormScreen
      title={t('RequestMoney.GroupMoneyRequest')}
      footer={<VQButton type="solid" title={t('RequestMoney.Next')} onPress={page.submit} />}
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
