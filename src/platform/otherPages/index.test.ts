import { expect, test, vi } from 'vitest'
import { otherPages } from './index.web'

test.each([
  ['there are no locks', undefined],
  ['the browser refuses them', { request: async () => Promise.reject(new Error('Denied')) }],
  ['they are granted', { request: async (_: string, work: () => unknown) => work() }],
])('work is done once when %s, also if it fails', async (_, locks) => {
  vi.stubGlobal('navigator', { locks })
  const work = vi.fn().mockRejectedValueOnce(new Error('Full'))
  await expect(otherPages.inTurn('id', work)).rejects.toThrow('Full')
  expect(work).toHaveBeenCalledOnce()
})
