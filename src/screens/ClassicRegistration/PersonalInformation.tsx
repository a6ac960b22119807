import { t } from '../../i18n'
import { IsCustomerRegistered } from '../../services/preLoginServices'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { classicRegistration } from './pages'
import { numberOf } from './registrationObject'

/** What stands on the papers, which belong to nobody with a wallet yet. */
export function PersonalInformation() {
  const { isBusy, run } = useStep()
  const page = useDraftPage(classicRegistration, 'PersonalInformation', {
    onSubmit: (answers, next) =>
      run(async ({ ask, tell }) => {
        const { IsRegistered } = await ask(
          IsCustomerRegistered({
            IDType: answers.IDType?.Value,
            IDValue: numberOf(answers),
            Nationality: answers.Nationality?.Value,
            MSISDN: answers.wallet_number,
          }),
        )
        if (!IsRegistered) return next
        tell({
          icon: 'reject',
          title: t('Registration.UnableToRegisterTitle'),
          text: t('Registration.YouAreRegistered'),
        })
      }),
  })
  return (
    <FormScreen
      title={t('Registration.OnlineRegistration')}
      heading={t('Registration.PersonalInfo')}
      footer={
        <VQButton
          type="solid"
          title={t('Registration.Next')}
          loading={isBusy}
          onPress={page.submit}
        />
      }
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
