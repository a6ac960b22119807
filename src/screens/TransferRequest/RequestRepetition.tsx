import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { groupRequest } from './groupRequest'

/** Asks whether a group request is sent once, with an expiry date, or repeatedly, with a start date. */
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
