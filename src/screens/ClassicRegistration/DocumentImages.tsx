import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useDraftPage } from '../../shared/useDraftPage'
import { DocumentPictures } from '../../shared/capture/documents/DocumentPictures'
import { sidesOf } from './asked/papers'
import { notUploaded } from './attachments'
import { classicRegistration } from './pages'
import type { ClassicStackRoutes } from './routes'

/** Takes the photos of all documents but the national ID card, which is scanned. */
export function DocumentImages({ navigation }: ScreenProps<'DocumentImages', ClassicStackRoutes>) {
  const { values, change, next } = useDraftPage(classicRegistration, 'DocumentImages')
  return (
    <DocumentPictures
      title={t('Registration.OnlineRegistration')}
      heading={t('Registration.UploadImage')}
      sides={sidesOf(values)}
      photos={values}
      onChange={(side, photo) => change({ [side]: photo, ...notUploaded })}
      onContinue={next}
      onBack={navigation.goBack}
    />
  )
}
