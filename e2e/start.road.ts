import { expect, road, shot } from './road'

road('a first start speaks the phone’s language until another is chosen', async ({ open }) => {
  const page = await open('ar')
  await expect(page.getByRole('button', { name: 'إبدأ' })).toBeVisible()
  await shot(page, 'arabic')

  await page.getByRole('button', { name: 'English' }).click()
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('dir', 'ltr')
  await shot(page, 'english')

  await page.reload()
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()
})

road('a new phone gets a token and keeps it to itself', async ({ open, sandbox }) => {
  const page = await open()
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()

  const [request] = await sandbox.requests('ApplicationUser/GetPublicToken')
  const token = (request?.answer as { data: string }).data
  const later = await sandbox.requests('AppVersions/Get')
  expect(later.at(-1)?.headers.authorization).toBe(`Bearer ${token}`)
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain(
    token,
  )
})
