import { everywhere } from './everywhere'
import { expect, road } from './road'

everywhere(
  'the first start uses the phone’s language until another one is chosen',
  async ({ start }) => {
    const holder = await start({ language: 'ar' })
    await holder.see('إبدأ')
    await holder.shot('arabic')
    await holder.tap('English')
    await holder.see('Get Started')
    await holder.shot('english')
    await holder.restart()
    await holder.see('Get Started')
  },
)

road('a new phone gets a token and stores it encrypted', async ({ open, sandbox }) => {
  const page = await open('ar')
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl')
  await page.getByRole('button', { name: 'English' }).click()
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('dir', 'ltr')

  const [request] = await sandbox.requests('ApplicationUser/GetPublicToken')
  const token = (request?.answer as { data: string }).data
  const later = await sandbox.requests('AppVersions/Get')
  expect(later.at(-1)?.headers.authorization).toBe(`Bearer ${token}`)
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain(
    token,
  )
})
