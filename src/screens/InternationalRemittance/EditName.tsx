import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { ModifyRemittance } from '../../services/remittances'
import { recordsOf } from '../../shared/askedFields'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { fullName, namesAsked, type ReceiverNames } from './namesAsked'
import type { RemittanceStackRoutes } from './routes'

/** Corrects the receiver's name, which must match their ID when they collect the money. */
export function EditName({ navigation, route }: ScreenProps<'EditName', RemittanceStackRoutes>) {
  const { RefID, RecieverFirstName, RecieverLastName } = route.params.selectItem
  const { confirm } = useContext(MessageContext)
  const { run, isBusy } = useStep()

  const change = ({ firstName, middleName, lastName }: ReceiverNames) =>
    run(async ({ ask, tell }) => {
      await ask(
        ModifyRemittance({
          RecieverFirstName: firstName,
          RecieverMidName: middleName,
          RecieverLastName: lastName,
          RefID,
        }),
        { title: t('General.Failed') },
      )
      const name = fullName(firstName, middleName, lastName)
      tell({
        icon: 'success',
        title: t('IRFlow.NameChanged'),
        text: `${t('IRFlow.RecipientNameToBe').trim()} ${name}`,
        onPress: () => navigation.navigate('HistoryTransaction'),
      })
    })

  const names = namesAsked<ReceiverNames>({
    maxLength: 24,
    firstMissing: t('IRFlow.EnterFirstName'),
    lastMissing: t('IRFlow.EnterLastName'),
  })
  const form = useForm({
    initial: { firstName: RecieverFirstName, middleName: '', lastName: RecieverLastName },
    fields: recordsOf(names),
    onSubmit: (typed) =>
      confirm({
        icon: 'error',
        title: t('IRFlow.ChangeRecipientName'),
        text: t('IRFlow.NameWillChange', {
          name: fullName(typed.firstName, typed.middleName, typed.lastName),
        }),
        button: t('CorporateFlow.Confirm'),
        onPress: () => void change(typed),
        hasCross: true,
      }),
  })
  return (
    <FormScreen
      title={t('IRFlow.EditName')}
      heading={t('IRFlow.Details')}
      footer={
        <VQButton type="solid" title={t('General.Save')} disabled={isBusy} onPress={form.submit} />
      }
    >
      <FormFields asked={names} form={form} />
    </FormScreen>
  )
}
