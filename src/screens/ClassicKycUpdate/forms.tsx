import { t } from '../../i18n'
import { useDraftPage } from '../../shared/useDraftPage'
import { ClassicFormPage } from '../ClassicRegistration/ClassicFormPage'
import { classicUpdate } from './pages'
import { useWayBack } from './useWayBack'

export const UKPersonalInformation = () => (
  <ClassicFormPage
    page={useDraftPage(classicUpdate, 'UKPersonalInformation')}
    title={t('UpdateKYC.Title')}
    onBack={useWayBack()}
    heading={t('Registration.PersonalInfo')}
  />
)

export const UKAdditionalInformation = () => (
  <ClassicFormPage
    page={useDraftPage(classicUpdate, 'UKAdditionalInformation')}
    title={t('UpdateKYC.Title')}
    onBack={useWayBack()}
    heading={t('Registration.AdditionalInfo')}
  />
)
