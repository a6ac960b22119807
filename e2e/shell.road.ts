import { everywhere } from './everywhere'
import { expect, holdCall, road, shot } from './road'
import { home, signIn } from './signIn'

const newest = (versionNumber: string, isForceUpdate: boolean) => ({
  name: 'AppVersions/Get',
  times: 0,
  reply: { succeeded: true, msg: '', data: { items: [{ versionNumber, isForceUpdate }] } },
})

road('maintenance stops the start until it is over', async ({ open, sandbox }) => {
  await sandbox.patch({ outside: { configuration: { is_under_maintenance: 'active' } } })
  const page = await open()
  await expect(page.getByText('currently undergoing maintenance')).toBeVisible()
  await shot(page, 'english')
  expect(await sandbox.requests('AppVersions/Get')).toEqual([])

  await sandbox.patch({ outside: { configuration: { is_under_maintenance: 'disable' } } })
  await page.evaluate(() => phone.back())
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()
})

road('an old version leads to the app store and nowhere else', async ({ open, sandbox }) => {
  await sandbox.rule(newest('99.0.0', true))
  const page = await open('ar')
  await expect(page.getByRole('heading', { name: 'تحديث التطبيق' })).toBeVisible()
  await shot(page, 'arabic')
  const held = holdCall(page, 'AppVersions/Get')
  await page.evaluate(() => phone.back())
  const letGo = await held
  await expect(page.getByRole('heading', { name: 'تحديث التطبيق' })).toBeHidden()
  await letGo()
  await expect(page.getByRole('heading', { name: 'تحديث التطبيق' })).toBeVisible()
})

road('an update that is put off comes back after a week', async ({ open, sandbox }) => {
  await sandbox.rule(newest('99.0.0', false))
  const page = await open('en', { path: '/?kit=Updates' })
  const offer = page.getByRole('dialog', { name: 'Update the App' })
  await shot(page, 'offer')
  await offer.getByRole('button', { name: 'Update later' }).click()
  await expect(offer).toBeHidden()

  const days = async (count: number) => {
    await page.evaluate((ms) => {
      localStorage.setItem('UPDATE_LATER_DATE', new Date(Date.now() - ms).toISOString())
    }, count * 86_400_000)
    const answer = page.waitForResponse(/AppVersions/)
    await page.reload()
    await answer
  }
  await days(6.9)
  await expect(page.getByRole('progressbar')).toBeHidden()
  await expect(offer).toBeHidden()
  await days(7)
  await expect(offer).toBeVisible()
})

everywhere('a lost connection covers the client until it is back', async ({ start }) => {
  const holder = await start({ expected: [/ERR_INTERNET_DISCONNECTED/] })
  await holder.see('Get Started')
  await holder.lose('connection')
  await holder.see('No Internet Connection')
  await holder.shot('offline')
  await holder.tap('Retry')
  await holder.pressBack()
  await holder.see('No Internet Connection')
  await holder.regain('connection')
  await holder.seeNo('No Internet Connection')
})

road('a start without a connection goes on when there is one', async ({ open }) => {
  const page = await open('en', { expected: [/ERR_INTERNET_DISCONNECTED/] })
  const offline = page.getByRole('dialog', { name: 'No Internet Connection' })
  await page.addInitScript(() => {
    let isOnline = false
    Object.defineProperty(navigator, 'onLine', { get: () => isOnline })
    addEventListener('online', () => (isOnline = true))
  })
  await page.reload()
  await expect(offline).toBeVisible()
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await expect(offline).toBeHidden()
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()
})

road('the back button asks before it closes, and leaves forms alone', async ({ open }) => {
  const page = await open('ar')
  const question = page.getByRole('dialog', { name: 'إغلاق التطبيق' })
  await page.getByRole('button', { name: 'إبدأ' }).waitFor()

  // Browsers let only a page that was touched catch their back button.
  await page.mouse.click(195, 40)
  await page.goBack()
  await expect(question).toBeVisible()
  await shot(page, 'question')
  await page.evaluate(() => phone.back())
  await expect(question).toBeHidden()

  await page.getByRole('link', { name: 'هل لديك حساب؟' }).click()
  await expect(page.getByRole('button', { name: 'إبدأ' })).toBeHidden()
  await page.evaluate(() => phone.back())
  await expect(page.getByText('زر الرجوع غير متاح هنا')).toBeVisible()
  await expect(page.getByRole('button', { name: 'إبدأ' })).toBeHidden()
  expect(new URL(page.url()).pathname).toBe('/')

  await page.reload()
  await page.getByRole('button', { name: 'إبدأ' }).waitFor()
  await page.goBack()
  await question.getByRole('button', { name: 'نعم' }).click()
  await expect(page).toHaveURL('about:blank')
})

road('a covered screen comes back as it was left', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  const offers = page.getByRole('heading', { name: 'Offers' })
  await offers.waitFor()
  // The focus is on the screen, outside of what scrolls.
  await page.keyboard.press('End')
  await expect(offers).toBeInViewport()
  const coverAndReturn = async () => {
    await page.evaluate(() => phone.navigate('AllServices'))
    await expect(page.getByText('Pay bills')).toHaveCount(1)
    await page.evaluate(() => phone.back())
  }
  await coverAndReturn()
  await expect(offers).toBeInViewport()

  // So does a tab that another one had replaced by then.
  await page.getByRole('tab', { name: 'My Cards' }).click()
  await coverAndReturn()
  await home(page).click()
  await expect(offers).toBeInViewport()
})

road('the slides turn by themselves and stay in order in Arabic', async ({ open }) => {
  const page = await open('ar')
  const [first, second] = ['اشحن في أقل من دقيقة!', 'طريقتك المفضلة للدفع!'].map((title) =>
    page.getByText(title),
  )
  await expect(first!).toBeInViewport()
  await expect(second!).toBeInViewport()
  await expect(first!).not.toBeInViewport()
})

road(
  'a screen whose file did not come is tried again, or found in a new release',
  async ({ open }) => {
    const page = await open('en', { expected: [/ERR_FAILED|AsyncRequireError/] })
    const login = page.getByRole('link', { name: 'Already have an account?' })
    const failure = page.getByRole('heading', { name: 'This page did not open' })
    const retry = page.getByRole('button', { name: 'Retry' })
    await page.route(/\/index-/, (route) => route.abort())
    await page.reload()
    await expect(page.getByText('Rudaza did not load completely')).toBeVisible()
    await shot(page, 'splash')
    await page.unroute(/\/index-/)
    await page.getByRole('button', { name: 'Try again' }).click()

    await page.route(/\/main-/, (route) => route.abort())
    await login.click()
    await expect(failure).toBeVisible()
    await shot(page, 'failure')

    // The same scripts under other names.
    await page.route(page.url(), async (route) => {
      const response = await route.fetch()
      const body = (await response.text()).replaceAll('"/_expo/', '"/%5Fexpo/')
      await route.fulfill({ response, body })
    })
    await retry.click()
    await login.click()
    await expect(failure).toBeVisible()

    await page.unroute(/\/main-/)
    await retry.click()
    await expect(page.getByLabel('Wallet ID')).toBeVisible()
  },
)

road('a fault in a page is not called a lost connection', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/TypeError/] })
  await signIn(page, sandbox)
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await page.evaluate(() => phone.navigate('SearchPicker'))
  await expect(page.getByText('It is not your connection.')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})
