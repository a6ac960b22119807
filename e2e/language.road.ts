import { everywhere } from './everywhere'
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

everywhere(
  'a switch leaves everybody where they are, with what they typed',
  async ({ start, sandbox }) => {
    const holder = await start()
    await signIn(holder, sandbox)
    await holder.tap('CliQ Transfer')
    await holder.tap('IBAN')
    await holder.type('Beneficiary full name in English', 'Sami Haddad')
    await holder.choose('Transfer purpose', 'Rent')
    await holder.shot('typed')

    await holder.open('MyProfileStackScreen', { screen: 'Settings' })
    // Texts from the server are loaded again only after the server has switched too.
    await sandbox.rule({ name: 'ApplicationUser/ChangeLanguage', delayMs: 1500 })
    await holder.tap(/^Language/)
    await holder.tap('Arabic')
    await holder.tap('Confirm')
    await holder.see('الإعدادات')
    await holder.shot('settings')
    await expect
      .poll(async () => (await sandbox.requests('VQ_GetOperationPurposes')).length)
      .toBe(2)

    await holder.back()
    await expect
      .poll(() => holder.read('اسم المستفيد الكامل باللغة الإنجليزية'))
      .toBe('Sami Haddad')
    await holder.shot('form')
    await holder.see('إيجار')
    await holder.tap(/^الغرض من التحويل/)
    await holder.see('هدية')
    await holder.shot('purposes')
  },
)
