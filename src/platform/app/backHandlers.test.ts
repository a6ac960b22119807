import { expect, test } from 'vitest'
import { addBackHandler, pressBack } from './backHandlers'

test('a press goes to the last handler first, and stops at the handler that returns true', () => {
  const asked: string[] = []
  const handler = (name: string, takes: boolean) => () => {
    asked.push(name)
    return takes
  }
  addBackHandler(handler('root', true))
  const removePopup = addBackHandler(() => {
    removePopup()
    return handler('pop-up', true)()
  })
  addBackHandler(handler('screen', false))

  expect([pressBack(), pressBack()]).toEqual([true, true])
  expect(asked).toEqual(['screen', 'pop-up', 'screen', 'root'])
})
