import { expect, test } from 'vitest'
import { shouldDiscardFiles, noteFileTaken } from './flows'

test('files are discarded when their flow closes, unless another open flow has files', () => {
  shouldDiscardFiles(['home'])
  noteFileTaken()
  shouldDiscardFiles(['home', 'card'])
  noteFileTaken()
  shouldDiscardFiles(['home', 'card', 'update'])
  noteFileTaken()
  expect(shouldDiscardFiles(['home', 'card'])).toBe(false)
  expect(shouldDiscardFiles(['home'])).toBe(true)
  expect(shouldDiscardFiles(['home', 'bills'])).toBe(false)
})
