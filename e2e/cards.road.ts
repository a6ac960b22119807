import type { Page } from '@playwright/test'
import { expect, road, shot } from './road'
import { signIn } from './signIn'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const openCards = (page: Page) => page.getByRole('tab', { name: 'My Cards' }).click()

road('a card is frozen and freed', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await openCards(page)
  await expect(page.getByText('5299 1100 4231 7786')).toBeVisible()
  await shot(page, 'deck')
  const active = page.getByRole('switch', { name: 'Activate card' })
  await expect(active).toBeChecked()
  await active.click()
  await expect(active).not.toBeChecked()
  await shot(page, 'frozen')
  await active.click()
  await expect(active).toBeChecked()
  await button(page, 'Show the card ending in 0934').click()
  await expect(button(page, 'Show the card ending in 7786')).toBeVisible()
  await shot(page, 'second')
})
