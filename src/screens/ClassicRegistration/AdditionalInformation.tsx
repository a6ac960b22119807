import { t } from '../../i18n'
import { useDraftPage } from '../../shared/useDraftPage'
import { ClassicFormPage } from './ClassicFormPage'
import { classicRegistration } from './pages'

export const AdditionalInformation = () => (
  <ClassicFormPage
    page={useDraftPage(classicRegistration, 'AdditionalInformation')}
    title={t('Registration.OnlineRegistration')}
    heading={t('Registration.AdditionalInfo')}
  />
)
