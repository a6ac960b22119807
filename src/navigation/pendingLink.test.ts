import { expect, test, vi } from 'vitest'
import { links } from '../platform/links'
import { keepPendingLink, takePendingLink } from './pendingLink'

test('each link that opens the client is given once, also when only the window was closed', async () => {
  const initial = vi.spyOn(links, 'initial')
  for (const link of ['app://cashin', 'app://paybills', null]) {
    initial.mockResolvedValue(link)
    keepPendingLink()
    expect([await takePendingLink(), await takePendingLink()]).toEqual([link, null])
  }
})
