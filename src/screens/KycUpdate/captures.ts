import type { Picture } from '../../platform/pictures/types'
import { fillUpdateKycFlowForm, type UpdateKycFlowForm } from '../../store/kycUpdate'
import type { Part } from '../../shared/capture/sendParts'
import type { Side } from '../Registration/papersPhotos'
import { asks, isJordanian } from './inquiry'

const readFromCard = [
  ...['FirstNameAr', 'SecondNameAr', 'ThirdNameAr', 'LastNameAr'],
  ...['FirstNameEn', 'SecondNameEn', 'ThirdNameEn', 'LastNameEn'],
  ...['gender', 'dateOfBirth', 'idExpiryDate', 'idenCard'],
]

/** Whether a Jordanian must scan the ID card, for the data on it or for its photos. */
export const isCardMissing = (update: UpdateKycFlowForm) =>
  !update.cspdInfo && isJordanian(update) && asks(update, ...readFromCard, 'UPLOADIDIMAGE')

/** The photos that the holder takes, in order. */
export function sidesOf(update: UpdateKycFlowForm): Side[] {
  const papers = asks(update, 'UPLOADIDIMAGE') && !isJordanian(update)
  const other = asks(update, 'OtherDoc_IMGFRNT_PATH') || update.additionalDocs
  return [
    ...(papers ? (['frontIdImage', 'backIdImage'] as const) : []),
    ...(other ? (['additionalDocfrontIdImage'] as const) : []),
  ]
}

/** The screen after the documents: the selfie's if one is asked for, else the form. */
export const screenAfterPhotos = (update: UpdateKycFlowForm) =>
  asks(update, 'TAKESELFI') ? 'FaceCameraRegisitrtionCameraKYC' : 'Fillinformation'

/**
 * The first screen that captures something. What was captured on an earlier visit is shown there again, to be kept or
 * replaced. A card is scanned only once, since the civil registry has confirmed it.
 */
export function firstCaptureScreen(update: UpdateKycFlowForm) {
  const hasPhotos = sidesOf(update).length > 0
  if (isCardMissing(update) || (hasPhotos && !isJordanian(update)))
    return 'ScreenRegistationCameraKYC'
  return hasPhotos ? 'DocumentsReaderKYC' : screenAfterPhotos(update)
}

const captures = ['UPLOADIDIMAGE', 'TAKESELFI', 'OtherDoc_IMGFRNT_PATH', 'OtherDoc_IMGBK_PATH']

/**
 * Whether the update is sent without a form: only photos and a video were required. A scanned card needs the
 * form, where the holder confirms the civil registry's record.
 */
export const needsNoForm = ({ inquiry, cspdInfo }: UpdateKycFlowForm) =>
  !cspdInfo &&
  !!inquiry?.FieldDate.every(
    ({ FeildName, RequiresUpdate }) => RequiresUpdate !== '1' || captures.includes(FeildName),
  )

type PartName = keyof UpdateKycFlowForm['paths']

/** Puts a photo into the draft. The path of a replaced photo is cleared, so that the new one is uploaded. */
export const withPhoto = (side: Side, photo: Picture) => (now: UpdateKycFlowForm) => {
  const name = side === 'additionalDocfrontIdImage' ? 'OtherDoc_IMGFRNT_PATH' : side
  const path = now[side] === photo ? now.paths[name] : ''
  return { [side]: photo, paths: { ...now.paths, [name]: path } }
}

/** Puts a selfie into the draft. A video belongs to its selfie, so a new one drops the earlier video. */
export const withSelfie = (selfiImage: Picture) => (now: UpdateKycFlowForm) =>
  selfiImage === now.selfiImage
    ? {}
    : { selfiImage, selfiVedio: null, paths: { ...now.paths, SmileImage: '', SelfiVideo: '' } }

/** Removes everything captured from the draft, after the server refused it. */
export const nothingCaptured = {
  frontIdImage: null,
  backIdImage: null,
  additionalDocfrontIdImage: null,
  backIdText: null,
  cspdInfo: undefined,
  selfiImage: null,
  selfiVedio: null,
  paths: fillUpdateKycFlowForm.empty.paths,
} satisfies Partial<UpdateKycFlowForm>

/** The captured files that are not uploaded yet. */
export function unsentParts(update: UpdateKycFlowForm) {
  const { selfiVedio: video, paths } = update
  const parts: Part<PartName>[] = [
    { name: 'frontIdImage', photo: update.frontIdImage ?? undefined },
    { name: 'backIdImage', photo: update.backIdImage ?? undefined },
    { name: 'OtherDoc_IMGFRNT_PATH', photo: update.additionalDocfrontIdImage ?? undefined },
    { name: 'SmileImage', photo: update.selfiImage ?? undefined },
    { name: 'SelfiVideo', video: video ?? undefined },
  ]
  return parts.filter((part) => !paths[part.name] && ('video' in part ? part.video : part.photo))
}
