import { reading } from '../camera/readers'
import { draw, savePicture, whole } from './canvas'
import type { Picture, Pictures } from './types'

const open = async ({ uri }: Picture) => createImageBitmap(await (await fetch(uri)).blob())

export const pictures: Pictures = {
  async resize(picture, within) {
    const image = await open(picture)
    return savePicture(draw(image, whole(image), within))
  },
  async crop(picture, { origin, size }, within) {
    const image = await open(picture)
    const [x, y] = [Math.max(0, origin.x), Math.max(0, origin.y)]
    const width = Math.min(size.width, image.width - x)
    const height = Math.min(size.height, image.height - y)
    return savePicture(draw(image, { origin: { x, y }, size: { width, height } }, within))
  },
  async facesIn(picture) {
    const image = await open(picture)
    const readFrame = await reading('faces')
    return (await readFrame(draw(image, whole(image)))).faces
  },
}
