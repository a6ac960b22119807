/*
 * These tests check the rectangle that each cutter passes to `pictures.crop`, with face detection
 * and cropping mocked. A margin that would begin outside the photo is expected to start at 0, and
 * failures are expected to come back as null.
 */
import { expect, test, vi } from 'vitest'
import type { Face, Picture } from '../../platform/pictures/types'
import { GetFaceImageFromCard, processingFace } from './faceCrops'

const { pictures } = vi.hoisted(() => ({ pictures: { facesIn: vi.fn(), crop: vi.fn() } }))
vi.mock('../../platform/pictures', () => ({ pictures }))

const photo: Picture = { uri: 'file:///card.jpg', width: 900, height: 600 }
const face = (x: number, y: number) =>
  [{ bounds: { origin: { x, y }, size: { width: 100, height: 200 } } }] as Face[]

// The y values use the margin for systems other than iOS. For the card's face at 100, 200, which
// is 100 wide and 200 high: x = 100 - 20, y = 200 - 40, width = 1.25 * 100 and height = 1.5 * 200.
test.each([
  ['a card', GetFaceImageFromCard, face(100, 200), [80, 160, 125, 300]],
  ['a card', GetFaceImageFromCard, face(10, 20), [0, 0, 125, 300]],
  ['a selfie', processingFace, face(100, 200), [80, 160, 125, 250]],
])('the face of %s is cropped with a margin', async (_, cut, faces, [x, y, width, height]) => {
  pictures.facesIn.mockResolvedValue(faces)
  pictures.crop.mockResolvedValue(photo)
  expect(await cut(photo)).toBe(photo)
  expect(pictures.crop.mock.lastCall?.[1]).toEqual({ origin: { x, y }, size: { width, height } })
})

test('a photo without a face or that can’t be read returns null', async () => {
  pictures.facesIn.mockResolvedValueOnce([]).mockRejectedValueOnce(new Error('unreadable'))
  expect([await processingFace(photo), await processingFace(photo)]).toEqual([null, null])
})
