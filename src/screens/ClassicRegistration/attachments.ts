import type { Picture } from '../../platform/pictures/types'
import type { RegistrationForm } from '../../store/classicForms'
import type { Part } from '../../shared/capture/sendParts'
import { hasBack, hasNationalId } from './asked/papers'

type Name = '_backIdImage' | '_frontIdImage' | '_selfieLive' | '_cardSelfie' | '_selfieVideo'

/** The files to upload. For a national ID card the server compares its face with the selfie. */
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

/** The draft's attachments after an upload: the paths on the server. */
export const uploadedTo = (paths: Partial<Record<Name, string>>) => ({
  attachments: {
    frontIdSideUrl: paths._frontIdImage ?? '',
    backIdSideUrl: paths._backIdImage ?? '',
    selfieLive: paths._selfieLive ?? '',
    cardSelfie: paths._cardSelfie ?? '',
    selfieVideo: paths._selfieVideo ?? '',
  },
})

/** The changes for every new photo: all files are uploaded again, with a video that was refused before. */
export const notUploaded = { ...uploadedTo({}), refusedVideo: undefined }

/**
 * Whether the face must be filmed. After a refusal the photos or the face may be at fault: with a new photo the
 * video is kept.
 */
export const isVideoMissing = ({
  RecordingVideo,
  refusedVideo,
}: Pick<RegistrationForm, 'RecordingVideo' | 'refusedVideo'>) =>
  !RecordingVideo || RecordingVideo === refusedVideo

type Face = Pick<
  RegistrationForm,
  'SelfieLiveImage' | 'RecordingVideo' | 'refusedVideo' | 'attachments'
>

export const isFaceSent = ({ attachments }: Face) => !!attachments.selfieLive

/** Whether the pages that film the face are needed: for a new video, or to replace one that was sent. */
export const isFaceShown = (form: Face) => isFaceSent(form) || isVideoMissing(form)

/** The selfie of an earlier visit, which can be kept if its video can. */
export const heldSelfie = (form: Face) => (isVideoMissing(form) ? undefined : form.SelfieLiveImage)

/** Puts a selfie into the draft. A video belongs to its selfie, so a new one drops the earlier video. */
export const withSelfie = (SelfieLiveImage: Picture) => (now: Face) =>
  SelfieLiveImage === now.SelfieLiveImage
    ? {}
    : { SelfieLiveImage, RecordingVideo: undefined, ...notUploaded }
