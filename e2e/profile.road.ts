import { expect, road } from './road'
import { home, signIn } from './signIn'

road('the menu leads to the settings, and to another language', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await home(page).waitFor()
  await page.getByRole('button', { name: 'My Profile' }).first().click()
  await expect(page.getByText('leila haddad')).toBeVisible()
  await expect(page.getByText('Up To Date')).toBeVisible()
  await page.getByRole('button', { name: 'Settings' }).click()

  await page.getByRole('switch', { name: 'Do not Disturb Mode' }).click()
  await expect(page.getByRole('switch', { name: 'Do not Disturb Mode' })).toBeChecked()
  expect((await sandbox.state()).wallets['0790000001']!.isSilent).toBe(true)

  await page.getByRole('button', { name: 'Language' }).click()
  await page.getByRole('radio', { name: 'Arabic' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByRole('button', { name: 'الإعدادات' })).toBeVisible()
})
