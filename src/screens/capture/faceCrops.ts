import { device } from '../../platform/device'
import { pictures } from '../../platform/pictures'
import type { Picture, Size } from '../../platform/pictures/types'
import { debugLog } from '../../utils/debugLog'

type Crop = {
  /** In heights of the face. */
  height: number
  /** Room above it. */
  above: (face: Size) => number
  within: (face: Size) => Size
}

const isIos = () => device.os === 'ios'
const MOST = 500

const onCard: Crop = {
  height: 1.5,
  above: ({ height }) => (isIos() ? 0.25 : 0.2) * height,
  within: (face) => face,
}
const forMatching: Crop = {
  height: 1.25,
  above: ({ width, height }) => (isIos() ? 0.25 * width : 0.2 * height),
  within: ({ width, height }) => ({ width: Math.min(width, MOST), height: Math.min(height, MOST) }),
}

/** Cuts the face out of a photo. Gives null where there is none, or where the photo can't be read. */
const cut = (crop: Crop) => async (picture: Picture) => {
  try {
    const [face] = await pictures.facesIn(picture)
    if (!face) return null
    const { origin, size } = face.bounds
    const part = {
      origin: {
        x: Math.max(0, origin.x - 0.2 * size.width),
        y: Math.max(0, origin.y - crop.above(size)),
      },
      size: { width: 1.25 * size.width, height: crop.height * size.height },
    }
    return await pictures.crop(picture, part, crop.within(size))
  } catch (error) {
    debugLog(`No face was cut out: ${error}`)
    return null
  }
}

export const GetFaceImageFromCard = cut(onCard)
/** For the server, which compares the faces of a card and of a selfie. */
export const processingFace = cut(forMatching)
