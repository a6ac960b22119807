import { expect, test, vi } from 'vitest'
import { app } from '../platform/app'
import { loadLater, type LoadFailure } from './loadLater'

vi.mock('../platform/app', () => ({ app: { isOutdated: vi.fn() } }))

const missing = () => Promise.reject(new Error('404'))
const silence = () => new Promise<never>(() => {})

test.each([
  ['the file is gone with a release', missing, async () => true, [true, false]],
  ['only the file is missing', missing, async () => false, [false, false]],
  ['the line is dead', silence, silence, [false, true]],
])('%s', async (_, file, isOutdated, [isOld, isPending]) => {
  vi.useFakeTimers()
  vi.mocked(app.isOutdated).mockImplementation(isOutdated)
  const failure = loadLater(file()).catch((reason: LoadFailure) => reason)
  await vi.runAllTimersAsync()
  expect(await failure).toMatchObject({ isOutdated: isOld })
  expect(((await failure) as LoadFailure).isPending()).toBe(isPending)
})
