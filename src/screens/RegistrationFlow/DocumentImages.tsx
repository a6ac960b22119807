/*
 * Collects one or two photos of the holder's paper, depending on which paper the draft names. The
 * picture taker gets the photos already held and hands both sides back together, and they go into
 * the draft before the flow moves on.
 */
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useDraftPage } from '../../shared/useDraftPage'
import { DocumentPictures } from '../capture/documents/DocumentPictures'
import { hasBack, hasPassport } from './asked/papers'
import { classicRegistration } from './pages'
import type { ClassicStackRoutes } from './routes'

/** Takes the photos of every paper but the national ID card. */
export function DocumentImages({ navigation }: ScreenProps<'DocumentImages', ClassicStackRoutes>) {
  const { values, change, next } = useDraftPage(classicRegistration, 'DocumentImages')
  // Only the label depends on the paper: a passport photo is stored as CardFrontSideImage too.
  const front = hasPassport(values)
    ? 'Registration.PassportImage'
    : 'Registration.DocumentFrontSide'
  return (
    <DocumentPictures
      title={t('Registration.OnlineRegistration')}
      heading={t('Registration.UploadImage')}
      sides={[
        { name: 'CardFrontSideImage', label: t(front) },
        ...(hasBack(values)
          ? [{ name: 'CardBackSideImage' as const, label: t('Registration.DocumentBackSide') }]
          : []),
      ]}
      held={values}
      onContinue={({ CardFrontSideImage, CardBackSideImage }) => {
        // Stored first, so that the draft holds the photos by the time the next page is chosen.
        change({ CardFrontSideImage, CardBackSideImage })
        next()
      }}
      onBack={navigation.goBack}
    />
  )
}
