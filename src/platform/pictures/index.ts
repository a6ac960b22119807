import { deleteAsync } from 'expo-file-system/legacy'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { noteFileTaken } from '../takenFiles/flows'
import { detectFaces } from './faceDetector'
import type { Bounds, Picture, Pictures, Size } from './types'

const fitting = ({ width, height }: Size, within: Size = { width, height }) => {
  const scale = Math.min(within.width / width, within.height / height, 1)
  return { width: Math.round(width * scale), height: Math.round(height * scale) }
}

async function save(work: ReturnType<typeof ImageManipulator.manipulate>): Promise<Picture> {
  noteFileTaken()
  const made = await work.renderAsync()
  const { uri, width, height } = await made.saveAsync({ compress: 0.92, format: SaveFormat.JPEG })
  return { uri, width, height }
}

/** Longest side, in pixels, of a picture that is searched for faces. More takes longer and finds no more. */
const LARGEST_READ = 1280
const readWithin = { width: LARGEST_READ, height: LARGEST_READ }

const scaled = ({ origin, size }: Bounds, scale: number): Bounds => ({
  origin: { x: origin.x * scale, y: origin.y * scale },
  size: { width: size.width * scale, height: size.height * scale },
})

export const pictures: Pictures = {
  resize: (picture, within) =>
    save(ImageManipulator.manipulate(picture.uri).resize(fitting(picture, within))),

  crop(picture, { origin, size }, within) {
    const [originX, originY] = [Math.max(0, origin.x), Math.max(0, origin.y)]
    const part = {
      width: Math.min(size.width, picture.width - originX),
      height: Math.min(size.height, picture.height - originY),
    }
    return save(
      ImageManipulator.manipulate(picture.uri)
        .crop({ originX, originY, ...part })
        .resize(fitting(part, within)),
    )
  },

  async facesIn(picture) {
    const isLarge = Math.max(picture.width, picture.height) > LARGEST_READ
    const small = isLarge ? await pictures.resize(picture, readWithin) : picture
    try {
      const scale = picture.width / small.width
      const faces = await detectFaces(small.uri)
      return faces
        .map((face) => ({ ...face, bounds: scaled(face.bounds, scale) }))
        .sort((a, b) => b.bounds.size.width - a.bounds.size.width)
    } finally {
      if (isLarge) await deleteAsync(small.uri, { idempotent: true })
    }
  },
}
