import { t } from '../../i18n'
import { IsCustomerRegistered } from '../../services/preLoginServices'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { ClassicFormPage } from './ClassicFormPage'
import { classicRegistration } from './pages'
import { numberOf } from './registrationObject'

/** Asks for the data on the documents, and checks that their owner has no wallet yet. */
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
    <ClassicFormPage
      page={page}
      title={t('Registration.OnlineRegistration')}
      heading={t('Registration.PersonalInfo')}
      isBusy={isBusy}
    />
  )
}
