/*
 * Turns the captured photos and video into a list of uploads, sends them and keeps the returned
 * paths in the draft. Which parts are sent, and in what size, depends on the paper in the form.
 * Once the paths are stored, the flow goes on to the personal and additional information.
 */
import type { ScreenProps } from '../../navigation/routes'
import { useDraft } from '../../shared/useDraft'
import { fillRegistrationForm, type RegistrationForm } from '../../store/registrationForms'
import { SendStep } from '../capture/SendStep'
import { sendParts, type Part } from '../capture/sendParts'
import { hasBack, hasNationalId } from './asked/papers'
import type { ClassicStackRoutes } from './routes'

type Name = '_backIdImage' | '_frontIdImage' | '_selfieLive' | '_cardSelfie' | '_selfieVideo'

/** Of a national ID card the server compares the face with the living one. */
export function partsOf(form: RegistrationForm): Part<Name>[] {
  // With a national ID card the front photo is sent twice: as 'half' for the document and as
  // 'face' for the comparison. For another paper without a back, three parts remain: front, selfie
  // and video.
  const { CardFrontSideImage: front, SelfieLiveImage: selfie } = form
  const isCompared = hasNationalId(form)
  const parts: (Part<Name> | false)[] = [
    hasBack(form) && { name: '_backIdImage', photo: form.CardBackSideImage, as: 'half' },
    { name: '_frontIdImage', photo: front, as: 'half' },
    { name: '_selfieLive', photo: selfie, as: isCompared ? 'face' : 'half' },
    isCompared && { name: '_cardSelfie', photo: front, as: 'face' },
    { name: '_selfieVideo', video: form.RecordingVideo },
  ]
  // Drops the false entries that the conditions above leave behind.
  return parts.filter((part) => !!part)
}

/** Sends all that was captured. */
export function Processing({ navigation }: ScreenProps<'Processing', ClassicStackRoutes>) {
  // now() reads the draft at the time of sending, not as it was at the last render.
  const { now, change } = useDraft(fillRegistrationForm)
  return (
    <SendStep
      send={() => sendParts(partsOf(now()), 'Registrations', now().wallet_number)}
      onSent={(paths: Partial<Record<Name, string>>) => {
        // A part that was not sent has no path and is stored as an empty string.
        change({
          attachments: {
            frontIdSideUrl: paths._frontIdImage ?? '',
            backIdSideUrl: paths._backIdImage ?? '',
            selfieLive: paths._selfieLive ?? '',
            cardSelfie: paths._cardSelfie ?? '',
            selfieVideo: paths._selfieVideo ?? '',
          },
        })
        // The way back leads past the camera, which has done its work.
        navigation.navigate('PersonalInformation')
        // Put above PersonalInformation, so this is the page the holder sees, and going back leads
        // to the other.
        navigation.navigate('AdditionalInformation')
      }}
      onLeave={navigation.goBack}
    />
  )
}
