import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { fillRejectedRegistrationForm } from '../../../store/classicForms'
import { DocumentPictures } from '../../../shared/capture/documents/DocumentPictures'
import type { ResubmissionRoutes } from '../routes'

/** Takes a new photo of the additional document. Back leads to the home page, which opens without it. */
export function RejectAdditionalImage({
  navigation,
}: ScreenProps<'RejectAdditionalImage', ResubmissionRoutes>) {
  const { values, change } = useDraft(fillRejectedRegistrationForm)
  return (
    <DocumentPictures
      title={t('Registration.OnlineRegistration')}
      heading={t('NewRegistration.AdditionalUploadImage')}
      sides={[{ name: 'additionalImage', label: t('Registration.DocumentFrontSide') }]}
      photos={values}
      onChange={(_, additionalImage) => change({ additionalImage })}
      onContinue={() => navigation.navigate('RejectedProcessing')}
      onBack={() => navigation.navigate('HomeScreen')}
    />
  )
}
