/*
 * The tests send a front photo with one other part and check that a single missing or unusable
 * part refuses the whole, without any call of the upload. When both are ready, one upload takes
 * them together.
 */
import { expect, test, vi } from 'vitest'
import { done } from '../../services/core/answer'
import { sendParts, type Part } from './sendParts'

/**
 * `vi.mock` is moved above the imports, so the mocks it hands out must be hoisted too, or they
 * would not exist yet.
 */
const { pictures, UploadFile } = vi.hoisted(() => ({
  pictures: { resize: vi.fn(), facesIn: vi.fn() },
  UploadFile: vi.fn(),
}))
vi.mock('../../platform/pictures', () => ({ pictures }))
vi.mock('../../services/uploadFile', () => ({ UploadFile }))

const photo = { uri: 'file:///a.jpg', width: 800, height: 600 }
const front: Part = { name: '_frontIdImage', photo }
const video: Part = { name: '_selfieVideo', video: { uri: 'file:///a.mp4' } }

test.each<[string, Part, string]>([
  ['all is there', video, 'done'],
  ['a photo was never taken', { name: '_backIdImage', photo: undefined }, 'refused'],
  ['a photo can’t be read', { name: '_backIdImage', photo }, 'refused'],
  ['a selfie has no face', { name: '_selfieLive', photo, isFace: true }, 'refused'],
])('captures are sent together or not at all: %s', async (_, part, outcome) => {
  pictures.resize.mockResolvedValueOnce(photo).mockRejectedValueOnce(new Error('unreadable'))
  pictures.facesIn.mockResolvedValue([])
  // The reset clears the calls of the case before, so that the count below belongs to this case.
  UploadFile.mockReset().mockResolvedValue(done(['1/a.jpg', '1/b.mp4']))
  const answer = await sendParts([front, part], 'Registrations', '0790000001')
  expect([answer.outcome, UploadFile.mock.calls.length]).toEqual([
    outcome,
    outcome === 'done' ? 1 : 0,
  ])
  if (answer.outcome === 'done')
    expect(answer.data).toEqual({ _frontIdImage: '1/a.jpg', _selfieVideo: '1/b.mp4' })
})
