import FaceDetection from '@react-native-ml-kit/face-detection'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { noteTaken } from '../takenFiles/flows'
import type { Face, Picture, Pictures, Size } from './types'

const fitting = ({ width, height }: Size, within: Size = { width, height }) => {
  const scale = Math.min(within.width / width, within.height / height, 1)
  return { width: Math.round(width * scale), height: Math.round(height * scale) }
}

async function keep(work: ReturnType<typeof ImageManipulator.manipulate>): Promise<Picture> {
  noteTaken()
  const made = await work.renderAsync()
  const { uri, width, height } = await made.saveAsync({ compress: 0.92, format: SaveFormat.JPEG })
  return { uri, width, height }
}

/** What the phone's detector says where it is not sure. */
const unsure = { leftEyeOpenProbability: 1, rightEyeOpenProbability: 1, smilingProbability: 0 }

export const pictures: Pictures = {
  resize: (picture, within) =>
    keep(ImageManipulator.manipulate(picture.uri).resize(fitting(picture, within))),

  crop(picture, { origin, size }, within) {
    const [originX, originY] = [Math.max(0, origin.x), Math.max(0, origin.y)]
    const part = {
      width: Math.min(size.width, picture.width - originX),
      height: Math.min(size.height, picture.height - originY),
    }
    return keep(
      ImageManipulator.manipulate(picture.uri)
        .crop({ originX, originY, ...part })
        .resize(fitting(part, within)),
    )
  },

  async facesIn({ uri }) {
    const faces = await FaceDetection.detect(uri, { classificationMode: 'all' })
    return faces
      .map(({ frame, rotationY, rotationZ, ...face }): Face => ({
        ...unsure,
        ...face,
        bounds: { origin: { x: frame.left, y: frame.top }, size: frame },
        // The detector counts what turns towards the right side of the picture.
        yawAngle: -rotationY,
        rollAngle: rotationZ,
      }))
      .sort((a, b) => b.bounds.size.width - a.bounds.size.width)
  },
}
