import { expect, road, shot } from './road'
import { signIn } from './signIn'

road('a language switch reaches every open screen', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_FAILED/] })
  const title = { english: 'Salary received', arabic: 'وصل راتبك' }
  const at = new Date().toISOString()
  const notice = { reqId: 'n1', kind: '1', at, title, description: title, isRead: false } as const
  await sandbox.patch({ wallets: { '0790000001': { notifications: [notice] } } })
  await signIn(page, sandbox)
  await page.getByRole('button', { name: /^Notifications/ }).click()
  await expect(page.getByText('Salary received').first()).toBeVisible()

  await page.evaluate(() => phone.navigate('OnBoarding'))
  const other = page.getByRole('button', { name: 'عربي' })
  await page.route('**/*.js', (route) => route.abort())
  await other.click()
  await page.getByText('No answer came').waitFor()
  await page.getByRole('button', { name: 'Done' }).click()

  await page.unroute('**/*.js')
  await other.click()
  await page.evaluate(() => phone.navigate('NotificationStackScreen'))
  await expect(page.getByText('وصل راتبك').first()).toBeVisible()
  await shot(page, 'inbox')
  await page.evaluate(() => phone.back())
  await expect(page.getByRole('tab', { name: 'الرئيسية' })).toBeVisible()
  const last = (await sandbox.requests('ApplicationUser/GetFromFavorite')).at(-1)
  expect(last?.headers['x-locale']).toBe('2')
  await shot(page, 'home')
})
