import { expect, test, vi } from 'vitest'
import { permissions } from '../platform/permissions'
import { permissionOnce } from './permissions'

vi.mock('../platform/permissions', () => ({
  permissions: { request: vi.fn(async () => 'denied'), check: vi.fn(async () => 'denied') },
}))

test('the phone asks only once for what pages can do without, but sees a later grant', async () => {
  const answers = await Promise.all([permissionOnce('contacts'), permissionOnce('contacts')])
  vi.mocked(permissions.check).mockResolvedValue('granted')
  expect([...answers, await permissionOnce('contacts')]).toEqual([false, false, true])
  expect(permissions.request).toHaveBeenCalledTimes(1)
})
