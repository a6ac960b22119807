import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { fillRejectedRegistrationForm } from '../../../store/classicForms'
import { RejectReasons } from '../../../store/RejectReasons'
import { holderNow } from '../../../store/store'
import { DocumentPictures } from '../../../shared/capture/documents/DocumentPictures'
import { isVideoMissing } from '../attachments'
import type { ResubmissionRoutes } from '../routes'
import { useLeaving } from './useLeaving'

const isFaceRejected = () =>
  holderNow().basicWallet?.rejectObj?.rejectReason === RejectReasons.InValidImages

/** Takes new photos of the identity document. */
export function RejectedDocumentImages({
  navigation,
}: ScreenProps<'RejectedDocumentImages', ResubmissionRoutes>) {
  const { values, change } = useDraft(fillRejectedRegistrationForm)
  return (
    <DocumentPictures
      title={t('Registration.OnlineRegistration')}
      heading={t('Registration.UploadImage')}
      sides={[
        { name: 'front', label: t('Registration.DocumentFrontSide') },
        { name: 'back', label: t('Registration.DocumentBackSide') },
      ]}
      photos={values.cardImages}
      onChange={(side, photo) =>
        change(({ cardImages }) => ({
          cardImages: { ...cardImages, [side]: photo },
          refusedVideo: undefined,
        }))
      }
      onContinue={() =>
        navigation.navigate(
          isFaceRejected() && isVideoMissing(values)
            ? 'RejectedConfirmLivenessCheck'
            : 'RejectedProcessing',
        )
      }
      onBack={useLeaving()}
    />
  )
}
