import { mapAnswer, type Answer } from '../../services/core/answer'
import type { RegistrationFlowForm } from '../../store/registration'
import { sendParts, type Part } from '../../shared/capture/sendParts'
import { sidesOf } from './papersPhotos'

type Attachments = RegistrationFlowForm['attachments']

/** The draft's photos by their names in the upload. */
const photos = {
  _backIdImage: 'backIdImage',
  _frontIdImage: 'frontIdImage',
  _selfieImage: 'selfiImage',
  _addDocFrontImg: 'additionalDocfrontIdImage',
} as const
type PhotoName = keyof typeof photos

/** Uploads the photos of the documents and the face, then the video. */
export async function sendCaptures(form: RegistrationFlowForm): Promise<Answer<Attachments>> {
  const send = <Name extends string>(parts: Part<Name>[]) =>
    sendParts(parts, 'Registrations', form.wallet_number)
  const wanted = ['selfiImage', ...sidesOf(form)]
  const parts = Object.entries(photos)
    .filter(([, member]) => wanted.includes(member))
    .map(([name, member]) => ({ name: name as PhotoName, photo: form[member] ?? undefined }))

  const sent = await send(parts)
  if (sent.outcome !== 'done') return sent
  const { _backIdImage = '', _frontIdImage, _selfieImage, _addDocFrontImg = '' } = sent.data
  const video = await send([{ name: '_selfieLive', video: form.selfiVedio ?? undefined }])
  return mapAnswer(video, ({ _selfieLive }) => ({
    idFrontImage: _frontIdImage,
    idBackImage: _backIdImage,
    selfieVideo: _selfieLive,
    selfieImage: _selfieImage,
    addFrontImg: _addDocFrontImg,
  }))
}
