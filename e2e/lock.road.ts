import { onPhones } from './everywhere'
import { expect, holdCall, leaveAndReturn, road, setForward, setHidden, shot } from './road'
import { enterPassword, home, signIn, unlock } from './signIn'

road('nothing but the lock shows while the client is locked', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await sandbox.rule({ name: 'VQ_CC_GetRequestStatus', reply: null })
  const held = holdCall(page, 'VQ_CC_GetRequestStatus')
  await page.getByRole('button', { name: 'Credit Card', exact: true }).first().click()
  const letGo = await held
  await leaveAndReturn(page)
  // Returning to the client for a moment doesn't restart the time until it locks.
  await page.evaluate(() => phone.background(0))

  const lock = page.getByRole('dialog', { name: 'Login' })
  const notice = page.getByRole('dialog', { name: 'error' })
  // The second click of a double click must not reach the button below, which signs out.
  await notice.getByRole('button', { name: 'Done' }).dblclick()
  await expect(notice).toBeHidden()
  await expect(page.getByLabel('Password', { exact: true })).toBeFocused()
  await letGo()
  const message = page.getByRole('dialog', { name: 'Please try again' })
  await expect(page.getByText('No answer came')).toHaveCount(1)
  await expect(message).toBeHidden()
  await shot(page, 'locked')
  await page.emulateMedia({ media: 'print' })
  await expect(page.locator('#root')).toBeHidden()
  await page.emulateMedia({ media: 'screen' })

  // Whoever comes next finds no password that was typed before an absence.
  const password = page.getByLabel('Password', { exact: true })
  await password.fill('Rudaza@123')
  await page.getByRole('button', { name: 'Show characters' }).click()
  await leaveAndReturn(page)
  await expect(password).toHaveValue('')
  await expect(password).toHaveAttribute('type', 'password')

  // By this phone's fast clock the last sign-in was 100 days ago.
  await setForward(page, 100 * 86_400_000)
  await enterPassword(page)
  await expect(lock).toBeHidden()
  await expect(message).toBeVisible()
})

road('money that arrives during an absence is shown afterwards', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await page.evaluate(() => phone.navigate('TransactionHistoryScreen'))
  const rows = page.getByRole('listitem')
  await expect(rows.first()).toBeVisible()
  await leaveAndReturn(page, 16_000, async () => {
    const { transactions } = (await sandbox.state()).wallets['0790000001']!
    const received = { ...transactions[0]!, amount: 3210, reference: '700200001' }
    const wallet = { balance: 1_253_960, transactions: [received, ...transactions] }
    await sandbox.patch({ wallets: { '0790000001': wallet } })
  })
  await unlock(page)
  await expect(rows.first()).toContainText('3.210')
  await page.evaluate(() => phone.back())
  await expect(page.getByText('1,253.960').first()).toBeVisible()
})

road('each browser tab locks after its own time in the background', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await setHidden(page, true)
  const other = await page.context().newPage()
  await other.goto(sandbox.url)
  await other.getByRole('button', { name: 'Done' }).click()
  await enterPassword(other)
  await expect(home(other)).toBeVisible()
  await setForward(page, 17_000)
  await setHidden(page, false)
  // The lock first shows a message, since this phone has no biometrics set up.
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(page.getByRole('dialog', { name: 'Login' })).toBeVisible()
})

road('a double tap on Back leaves only one page', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  // The touch area of a small control is larger than its drawing.
  await page.getByRole('link', { name: 'View all: Services' }).click({ position: { x: 9, y: -9 } })
  await page.evaluate(() => phone.navigate('Promotions'))
  await expect(page.getByRole('heading', { name: 'Offers' })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).dblclick()
  await expect(page.getByRole('button', { name: 'Send Pay Me Link' })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  await expect(home(page)).toBeVisible()

  // The steps of the registration are one screen.
  const step = { screen: 'Registration', params: { customIndex: 8 } }
  await page.evaluate((step) => phone.navigate('RegistrationFlow', step), step)
  await page.getByRole('button', { name: 'Back' }).dblclick()
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '8')
})

onPhones('a slow face scan opens the lock with one prompt', async ({ start, sandbox }) => {
  const holder = await start({ phone: { biometrics: { kind: 'face' }, promptTime: 20_000 } })
  await signIn(holder, sandbox)
  await holder.see('My Cards')
  await holder.leave(16_000)
  const prompts = () => holder.phone.calls.filter(([, name]) => name === 'authenticateAsync')
  await expect.poll(prompts).toHaveLength(1)
  await holder.tap('My Profile')
  await holder.see('Settings')
  expect(prompts()).toHaveLength(1)
})

onPhones('a start on a locked phone keeps the holder signed in', async ({ start, sandbox }) => {
  const holder = await start()
  await signIn(holder, sandbox)
  await holder.see('My Cards')
  await holder.set({ isLocked: true })
  await holder.restart()
  await holder.tap('Done')
  await enterPassword(holder)
  await holder.see('My Cards')
})

onPhones('a full phone signs in, and locks after an absence', async ({ start, sandbox }) => {
  const holder = await start({ phone: { isFull: true } })
  await signIn(holder, sandbox)
  await holder.see('My Cards')
  await holder.leave(16_000)
  await holder.tap('Done')
  await holder.see('Switch accounts')
})

onPhones('a phone that has lost its keys can sign in again', async ({ os, start, sandbox }) => {
  // iPhones don't lose them.
  road.skip(os === 'ios')
  const holder = await start()
  await signIn(holder, sandbox)
  await holder.see('My Cards')
  await holder.set({ lostKeychains: [holder.phone.storage.plain.get('keychainService')!] })
  await holder.restart()
  await signIn(holder, sandbox)
  await holder.see('My Cards')
  await holder.restart()
  await holder.see('Switch accounts')
})

onPhones('a start in the background waits with the face prompt', async ({ start, sandbox }) => {
  const holder = await start({ phone: { biometrics: { kind: 'face' } } })
  await signIn(holder, sandbox)
  await holder.see('My Cards')
  await holder.set({ isInBackground: true })
  await holder.restart()
  await holder.see('Switch accounts')
  const prompts = () => holder.phone.calls.filter(([, name]) => name === 'authenticateAsync')
  expect(prompts()).toEqual([])
  await holder.set({ isInBackground: false })
  holder.phone.emit('appStateDidChange', { app_state: 'active' })
  await holder.see('My Cards')
  expect(prompts()).toHaveLength(1)
})
