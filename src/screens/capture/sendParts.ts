import { t } from '../../i18n'
import { device } from '../../platform/device'
import { pictures } from '../../platform/pictures'
import type { Picture } from '../../platform/pictures/types'
import { mapAnswer, refused, type Answer } from '../../services/core/answer'
import { UploadFile } from '../../services/uploadFile'
import { processingFace } from './faceCrops'

/** One file of a flow, under the name by which the server's path is known again. */
export type Part<Name extends string = string> = { name: Name } & (
  | { video: { uri: string } | undefined }
  /** With `isFace` the face alone is sent, cut out of the photo. */
  | { photo: Picture | undefined; isFace?: boolean }
)

/** As large as the server takes photos. A card's small print can't be read in smaller ones. */
const most = () => (device.os === 'ios' ? 750 : 1000)
const reduce = (photo: Picture) => pictures.resize(photo, { width: most(), height: most() })

async function fileOf(part: Part) {
  if ('video' in part) return part.video && { ...part.video, name: part.name, type: 'video' }
  const photo = part.photo && (await (part.isFace ? processingFace : reduce)(part.photo))
  return photo && { uri: photo.uri, name: part.name }
}

/**
 * Stores what was captured for a wallet on the server, and gives the path of every part by its name. It
 * is done only when all of them have one.
 */
export async function sendParts<Name extends string>(
  parts: Part<Name>[],
  subFolder: 'Registrations' | 'UpdateKYC',
  walletID: string,
): Promise<Answer<Record<Name, string>>> {
  const files = await Promise.all(parts.map((part) => fileOf(part).catch(() => undefined)))
  const ready = files.filter((file) => !!file)
  if (ready.length < parts.length) return refused(t('Capture.PhotoMissing'))
  const answer: Answer<string[]> = await UploadFile(ready, subFolder, walletID)
  return mapAnswer(
    answer,
    (paths) =>
      Object.fromEntries(parts.map(({ name }, index) => [name, paths[index]])) as Record<
        Name,
        string
      >,
  )
}
