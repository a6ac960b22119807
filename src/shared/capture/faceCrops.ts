import { device } from '../../platform/device'
import { pictures } from '../../platform/pictures'
import type { Picture, Size } from '../../platform/pictures/types'
import { debugLog } from '../../utils/debugLog'

type Crop = {
  /** As a multiple of the face's height. */
  height: number
  /** The margin above the face. */
  above: (face: Size) => number
  /** The largest size of the result. */
  within: (face: Size) => Size
}

const isIos = () => device.os === 'ios'
const MAX_SIZE = 500

const onCard: Crop = {
  height: 1.5,
  above: ({ height }) => (isIos() ? 0.25 : 0.2) * height,
  within: (face) => face,
}
const forMatching: Crop = {
  height: 1.25,
  above: ({ width, height }) => (isIos() ? 0.25 * width : 0.2 * height),
  within: ({ width, height }) => ({
    width: Math.min(width, MAX_SIZE),
    height: Math.min(height, MAX_SIZE),
  }),
}

/** Crops a photo to its face. Returns null without a face, or when the photo can't be read. */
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
/** For the server, which compares the face on a card with a selfie. */
export const processingFace = cut(forMatching)
