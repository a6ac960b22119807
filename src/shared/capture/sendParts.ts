import { t } from '../../i18n'
import { device } from '../../platform/device'
import { pictures } from '../../platform/pictures'
import type { Picture } from '../../platform/pictures/types'
import { mapAnswer, refused, type Answer } from '../../services/core/answer'
import { UploadFile } from '../../services/uploadFile'
import { processingFace } from './faceCrops'

/** One file to upload. `sendParts` returns its path on the server under this name. */
export type Part<Name extends string = string> = { name: Name } & (
  | { video: { uri: string } | undefined }
  /** With `isFace`, the photo is cropped to its face. */
  | { photo: Picture | undefined; isFace?: boolean }
)

/** The largest size that the server accepts. Small print on cards is unreadable in smaller photos. */
const maxSize = () => (device.os === 'ios' ? 750 : 1000)
const reduce = (photo: Picture) => pictures.resize(photo, { width: maxSize(), height: maxSize() })

async function fileOf(part: Part) {
  if ('video' in part) return part.video && { ...part.video, name: part.name, type: 'video' }
  const photo = part.photo && (await (part.isFace ? processingFace : reduce)(part.photo))
  return photo && { uri: photo.uri, name: part.name }
}

/**
 * Uploads captured files for a wallet, and returns their paths on the server by name. Refused when one of
 * them is missing or unreadable.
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
