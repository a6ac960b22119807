import { expect, test, vi } from 'vitest'
import { clipboard } from '.'

test('a long press copies when the finger is lifted, if the browser refuses before', async () => {
  const userActivation = { isActive: false }
  const copies: string[] = []
  const writeText = async (text: string) => {
    if (!userActivation.isActive) throw new Error('Refused')
    copies.push(text)
  }
  const page = new EventTarget()
  vi.stubGlobal('navigator', { userActivation, clipboard: { writeText } })
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page))

  const copied = clipboard.copy('1777')
  await new Promise((resolve) => setTimeout(resolve))
  userActivation.isActive = true
  page.dispatchEvent(new Event('touchend'))
  await copied
  expect(copies).toEqual(['1777'])
})
