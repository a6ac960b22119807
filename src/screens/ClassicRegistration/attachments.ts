import type { RegistrationForm } from '../../store/classicForms'
import type { Part } from '../capture/sendParts'
import { hasBack, hasNationalId } from './asked/papers'

type Name = '_backIdImage' | '_frontIdImage' | '_selfieLive' | '_cardSelfie' | '_selfieVideo'

/** What is sent. Of a national ID card the server compares the face with the living one. */
export function partsOf(form: RegistrationForm): Part<Name>[] {
  const { CardFrontSideImage: front, SelfieLiveImage: selfie } = form
  const isCompared = hasNationalId(form)
  const parts: (Part<Name> | false)[] = [
    hasBack(form) && { name: '_backIdImage', photo: form.CardBackSideImage },
    { name: '_frontIdImage', photo: front },
    { name: '_selfieLive', photo: selfie, isFace: isCompared },
    isCompared && { name: '_cardSelfie', photo: front, isFace: true },
    { name: '_selfieVideo', video: form.RecordingVideo },
  ]
  return parts.filter((part) => !!part)
}

/** What the form keeps of it: where the server has it. */
export const sentTo = (paths: Partial<Record<Name, string>>) => ({
  attachments: {
    frontIdSideUrl: paths._frontIdImage ?? '',
    backIdSideUrl: paths._backIdImage ?? '',
    selfieLive: paths._selfieLive ?? '',
    cardSelfie: paths._cardSelfie ?? '',
    selfieVideo: paths._selfieVideo ?? '',
  },
})

/** Goes with every new photo: it has to be sent, whatever was sent before. */
export const unsent = sentTo({})
