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
  const second = await page.context().newPage()
  await second.goto(sandbox.url)
  await second.getByRole('button', { name: 'Done' }).click()
  await other.click()
  await expect(second.getByRole('button', { name: 'متابعة' })).toBeVisible()
  await page.evaluate(() => phone.navigate('NotificationStackScreen'))
  await expect(page.getByText('وصل راتبك').first()).toBeVisible()
  await shot(page, 'inbox')
  await page.evaluate(() => phone.back())
  await expect(page.getByRole('tab', { name: 'الرئيسية' })).toBeVisible()
  const last = (await sandbox.requests('ApplicationUser/GetFromFavorite')).at(-1)
  expect(last?.headers['x-locale']).toBe('2')
  await shot(page, 'home')
})

road(
  'a switch leaves everybody where they are, with what they typed',
  async ({ open, sandbox }) => {
    const page = await open()
    await signIn(page, sandbox)
    const button = (name: string | RegExp) => page.getByRole('button', { name })
    await button('CliQ Transfer').click()
    await page.getByRole('tab', { name: 'IBAN' }).click()
    await page.getByLabel('Beneficiary full name in English').fill('Sami Haddad')
    await button(/^Transfer purpose/).click()
    await button('Rent').click()
    await shot(page, 'typed')

    await page.evaluate(() => phone.navigate('MyProfileStackScreen', { screen: 'Settings' }))
    // The server takes its time to hear of it: what it words comes after that.
    await sandbox.rule({ name: 'ApplicationUser/ChangeLanguage', delayMs: 1500 })
    await button('Language').click()
    await page.getByRole('radio', { name: 'Arabic' }).click()
    await button('Confirm').click()
    await expect(page.getByRole('heading', { name: 'الإعدادات' })).toBeVisible()
    await shot(page, 'settings')
    await expect
      .poll(async () => (await sandbox.requests('VQ_GetOperationPurposes')).length)
      .toBe(2)

    await page.evaluate(() => phone.back())
    await expect(page.getByLabel('اسم المستفيد الكامل باللغة الإنجليزية')).toHaveValue(
      'Sami Haddad',
    )
    await shot(page, 'form')
    const purpose = button(/^الغرض من التحويل/)
    await expect(purpose).toContainText('إيجار')
    await purpose.click()
    await expect(button('هدية')).toBeVisible()
    await shot(page, 'purposes')
  },
)
