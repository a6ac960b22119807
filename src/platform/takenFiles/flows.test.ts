import { expect, test } from 'vitest'
import { haveFilesEnded, noteTaken } from './flows'

test('files go with their flow, but not while another one has files', () => {
  haveFilesEnded(['home'])
  noteTaken()
  haveFilesEnded(['home', 'card'])
  noteTaken()
  haveFilesEnded(['home', 'card', 'update'])
  noteTaken()
  expect(haveFilesEnded(['home', 'card'])).toBe(false)
  expect(haveFilesEnded(['home'])).toBe(true)
  expect(haveFilesEnded(['home', 'bills'])).toBe(false)
})
