import type { Answer } from '../../../services/core/answer'
import { UpdateBasicWallImages } from '../../../services/loginServices'
import type { RejectedRegistrationForm } from '../../../store/classicForms'
import { sendParts, type Part } from '../../../shared/capture/sendParts'

type Name = '_backIdImage' | '_frontIdImage' | '_addDocFrontImg' | '_selfieVideo'

/** Uploads the new pictures and replaces the rejected ones on the server. A retry does no harm. */
export async function resubmit(form: RejectedRegistrationForm, walletID: string): Promise<Answer> {
  const { cardImages, additionalImage, RecordingVideo } = form
  const parts: Part<Name>[] = [
    { name: '_backIdImage', photo: cardImages.back },
    { name: '_frontIdImage', photo: cardImages.front },
    { name: '_addDocFrontImg', photo: additionalImage },
    { name: '_selfieVideo', video: RecordingVideo },
  ]
  const isTaken = (part: Part) => !!('video' in part ? part.video : part.photo)
  const sent = await sendParts(parts.filter(isTaken), 'Registrations', walletID)
  if (sent.outcome !== 'done') return sent

  // For an empty path the server keeps the picture that it has.
  const pathOf = (name: Name) => (sent.data as Partial<typeof sent.data>)[name] ?? ''
  return UpdateBasicWallImages({
    COIMAGEPATH: pathOf('_selfieVideo'),
    IDIMAGEBKPATH: pathOf('_backIdImage'),
    IDIMAGEPATH: pathOf('_frontIdImage'),
    OTHERDOCIMGFRNTPATH: pathOf('_addDocFrontImg'),
    OTHERDOCIMGBKPATH: pathOf('_addDocFrontImg'),
  })
}
