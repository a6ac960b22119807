import type { Picture } from '../../platform/pictures/types'
import { fillUpdateKycFlowForm, type UpdateKycFlowForm } from '../../store/kycUpdate'
import type { Part } from '../capture/sendParts'
import type { Side } from '../Registration/papersPhotos'
import { asks, isJordanian } from './inquiry'

const onTheCard = [
  ...['FirstNameAr', 'SecondNameAr', 'ThirdNameAr', 'LastNameAr'],
  ...['FirstNameEn', 'SecondNameEn', 'ThirdNameEn', 'LastNameEn'],
  ...['gender', 'dateOfBirth', 'idExpiryDate', 'idenCard'],
]

/** A Jordanian's card is read again for all that it tells, and gives its photos. */
export const isCardMissing = (update: UpdateKycFlowForm) =>
  !update.cspdInfo && isJordanian(update) && asks(update, ...onTheCard, 'UPLOADIDIMAGE')

/** The photos that the holder takes, in their order. */
export function sidesOf(update: UpdateKycFlowForm): Side[] {
  const papers = asks(update, 'UPLOADIDIMAGE') && !isJordanian(update)
  const other = asks(update, 'OtherDoc_IMGFRNT_PATH') || update.additionalDocs
  return [
    ...(papers ? (['frontIdImage', 'backIdImage'] as const) : []),
    ...(other ? (['additionalDocfrontIdImage'] as const) : []),
  ]
}

/** What is still to be captured, the next first; after the last comes the form. */
export function nextStop(update: UpdateKycFlowForm) {
  const { selfiImage, selfiVedio } = update
  const isPhotoMissing = sidesOf(update).some((side) => !update[side])
  if (isCardMissing(update) || (isPhotoMissing && !isJordanian(update)))
    return 'ScreenRegistationCameraKYC'
  if (isPhotoMissing) return 'DocumentsReaderKYC'
  if (asks(update, 'TAKESELFI') && !(selfiImage && selfiVedio))
    return 'FaceCameraRegisitrtionCameraKYC'
  return 'Fillinformation'
}

const captures = ['UPLOADIDIMAGE', 'TAKESELFI', 'OtherDoc_IMGFRNT_PATH', 'OtherDoc_IMGBK_PATH']

/**
 * Photos and a video alone need no further word of the holder. A scanned card brings a new record from the
 * civil registry, which the holder confirms.
 */
export const isSentByItself = ({ inquiry, cspdInfo }: UpdateKycFlowForm) =>
  !cspdInfo &&
  !!inquiry?.FieldDate.every(
    ({ FeildName, RequiresUpdate }) => RequiresUpdate !== '1' || captures.includes(FeildName),
  )

export type PartName = keyof UpdateKycFlowForm['paths']

/** What changes with a photo: another one has to be sent. */
export const withPhoto = (side: Side, photo: Picture) => (now: UpdateKycFlowForm) => {
  const name = side === 'additionalDocfrontIdImage' ? 'OtherDoc_IMGFRNT_PATH' : side
  const path = now[side] === photo ? now.paths[name] : ''
  return { [side]: photo, paths: { ...now.paths, [name]: path } }
}

/** For a holder whose photos are refused: all of them are taken again. */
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

/** What was captured and isn't on the server yet. */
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
