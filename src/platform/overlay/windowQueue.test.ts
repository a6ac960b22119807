import { expect, test } from 'vitest'
import { makeWindowQueue } from './windowQueue'

test('a window opened under higher ones shows once they have closed', () => {
  const queue = makeWindowQueue()
  const shown: string[] = []
  const add = (name: string, layer: number) => queue.add(layer, () => shown.push(name))
  add('sheet', 10)
  const unlock = add('lock', 50)
  const endMessage = add('message', 40)
  add('loading', 30)
  const endOfflineNotice = add('offline', 70)
  expect(shown).toEqual(['sheet', 'lock', 'offline'])
  unlock()
  expect(shown).toHaveLength(3)
  endOfflineNotice()
  expect(shown.slice(3)).toEqual(['message'])
  endMessage()
  expect(shown.slice(4)).toEqual(['loading'])
})
