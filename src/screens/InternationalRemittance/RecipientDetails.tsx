import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { CodeItem } from '../../services/remittances'
import { recordsOf } from '../../shared/askedFields'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useForm } from '../../shared/useForm'
import { fetchDestCountry } from '../../store/remittanceSlices'
import { required } from '../../utils/rules'
import { namesAsked } from './namesAsked'
import type { RemittanceStackRoutes } from './routes'
import { useDraft } from './useDraft'
import { useRowsOf } from './useRowsOf'

/** Who receives the money. */
export function RecipientDetails({
  navigation,
}: {
  navigation: Navigation<RemittanceStackRoutes>
}) {
  const { add } = useDraft()
  const rowsOf = useRowsOf()
  const names = namesAsked({
    maxLength: 50,
    firstMissing: t('IRFlow.FirstNameError'),
    lastMissing: t('IRFlow.LastNameError'),
  })
  const form = useForm({
    initial: {
      firstName: '',
      middleName: '',
      lastName: '',
      recipientNationality: null as CodeItem | null,
    },
    fields: {
      ...recordsOf(names),
      recipientNationality: { rules: [required(t('IRFlow.recipientError'))] },
    },
    onSubmit: async ({ recipientNationality, ...typed }) => {
      await add({ ...typed, recipientNationality: recipientNationality! })
      navigation.navigate('RelationshipDetails')
    },
  })
  return (
    <FormScreen
      title={t('IRFlow.RecipientDetails')}
      heading={t('IRFlow.RecipientDetails')}
      footer={<VQButton type="solid" title={t('IRFlow.Next')} onPress={form.submit} />}
    >
      <FormFields asked={names} form={form} />
      <PickField
        title={t('IRFlow.RecipientNationality')}
        placeholder={t('IRFlow.SelectNationality')}
        listTitle={t('IRFlow.SelectNationality')}
        rows={rowsOf(fetchDestCountry)}
        show="Description"
        {...form.field('recipientNationality')}
      />
    </FormScreen>
  )
}
