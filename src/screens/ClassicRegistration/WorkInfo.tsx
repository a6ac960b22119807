import { t } from '../../i18n'
import { RegisterKYC } from '../../services/preLoginServices'
import { noAnswer } from '../../shared/messages'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { ClassicFormPage } from './ClassicFormPage'
import { classicRegistration } from './pages'
import { ClassicRegistrationObject } from './registrationObject'

/** The last form. Submitting it sends the registration. */
export function WorkInfo() {
  const { isBusy, run } = useStep()
  const page = useDraftPage(classicRegistration, 'WorkInfo', {
    onSubmit: (answers, next) =>
      run(async ({ wait, tell }) => {
        const answer = await wait(RegisterKYC(ClassicRegistrationObject(answers)))
        // Sending it again creates no second registration.
        if (answer.outcome === 'unknown') return tell(noAnswer())
        if (answer.outcome === 'refused')
          return tell({
            icon: 'error',
            title: t('Login.RegistrationError'),
            text: answer.message || t('Registration.RegistrationError'),
          })
        page.change(answer.data)
        return next
      }),
  })
  return (
    <ClassicFormPage
      page={page}
      title={t('Registration.OnlineRegistration')}
      heading={t('Registration.WorkInformation').trim()}
      button={t('Login.Submit')}
      isBusy={isBusy}
    />
  )
}
