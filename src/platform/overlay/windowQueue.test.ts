import { expect, test } from 'vitest'
import { makeWindowQueue } from './windowQueue'

test('a window that comes late shows when none above it is left', () => {
  const windowQueue = makeWindowQueue()
  const shown: string[] = []
  const take = (name: string, layer: number) => windowQueue.add(layer, () => shown.push(name))
  take('sheet', 10)
  const unlock = take('lock', 50)
  const endMessage = take('message', 40)
  take('loading', 30)
  const endOfflineNotice = take('offline', 70)
  expect(shown).toEqual(['sheet', 'lock', 'offline'])
  unlock()
  expect(shown).toHaveLength(3)
  endOfflineNotice()
  expect(shown.slice(3)).toEqual(['message'])
  endMessage()
  expect(shown.slice(4)).toEqual(['loading'])
})
