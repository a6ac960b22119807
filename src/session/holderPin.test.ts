import { beforeAll, expect, test, vi } from 'vitest'
import { loadAllTexts } from '../i18n'
import { navigationRef } from '../navigation/navigationRef'
import { storeCredentials, storedCredentials } from './credentials'
import { pinTriesLeft, tryPin } from './holderPin'

beforeAll(loadAllTexts)
vi.spyOn(navigationRef, 'isReady').mockReturnValue(true)
vi.spyOn(navigationRef, 'dispatch').mockReturnValue()

test('wrong PINs add up until a right one, and the fifth signs out', async () => {
  await storeCredentials({ pinCode: '2580' })
  const tryAll = async (...pins: string[]) => {
    const results = []
    for (const pin of pins) results.push(await tryPin(pin))
    return results
  }
  expect(await tryAll('1111', '1112', '', '1113', '2580')).toEqual([
    ...Array(4).fill('wrong'),
    'right',
  ])
  expect(await tryAll('1111', '1112', '1113', '1114')).not.toContain('signedOut')
  expect(await pinTriesLeft()).toBe(1)
  expect(await tryPin('1115')).toBe('signedOut')
  expect((await storedCredentials()).pinCode).toBeNull()
})
