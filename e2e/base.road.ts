import type { LoggedRequest } from '../sandbox/requestLog'
import { expect, road } from './road'
import { home, signIn, unlock } from './signIn'

const MAIN = '0790000001'

/** The private token that a sign-in or a renewal brought. */
const tokenIn = ({ answer }: LoggedRequest) => (answer as { data: { token: string } }).data.token

road('calls say who asks, and renew an expired token once for all', async ({ open, sandbox }) => {
  const page = await open()
  const expired = { succeeded: false, data: null, Response: -1, Msg: 'Expired User Token' }
  const names = ['RudazaBalance', 'VQ_CC_CardsList']
  for (const name of names) await sandbox.rule({ name, reply: expired })
  await signIn(page, sandbox)

  const responses = async (name: string) =>
    (await sandbox.requests(name)).map(({ answer }) => (answer as typeof expired | null)?.Msg)
  for (const name of names)
    await expect.poll(() => responses(name)).toEqual([expired.Msg, 'Success'])

  const [login] = await sandbox.requests('ApplicationUser/Login')
  const { deviceId, iPAddress } = (login!.params as { loginLogs: Record<string, string> }).loginLogs
  const [first, repeated] = await sandbox.requests('VQ_CC_CardsList')
  expect(first).toMatchObject({
    method: 'POST',
    params: { Status: '0' },
    extras: { isUserToken: true, isLanguageID: true, isPassword: true },
    headers: {
      authorization: `Bearer ${tokenIn(login!)}`,
      'x-locale': '1',
      'app-version': '1.0.0',
      'os-version': 'Android',
      'device-os': 'Android',
      'device-type': expect.stringContaining('Chrome'),
      'device-id': deviceId,
      location: expect.stringMatching(`^${iPAddress}Amman`),
      accept: 'Application/json',
    },
  })

  const renewals = await sandbox.requests('ApplicationUser/RenewToken')
  expect(renewals).toHaveLength(1)
  expect(repeated!.headers.authorization).toBe(`Bearer ${tokenIn(renewals[0]!)}`)
})

road('a reload keeps language, holder and the lists of the day', async ({ open, sandbox }) => {
  const page = await open('ar')
  await page.getByRole('button', { name: 'English' }).click()
  await signIn(page, sandbox)
  // The kept list and one that is too long to keep.
  await expect.poll(() => sandbox.requests('Categories/Get')).toHaveLength(1)
  await expect.poll(() => sandbox.requests('Billers/Get')).toHaveLength(1)

  await page.reload()
  await unlock(page)
  await expect(home(page)).toBeVisible()
  await expect(page.getByText(/^Good \w+, Leila$/)).toBeVisible()
  await expect.poll(() => sandbox.requests('Billers/Get')).toHaveLength(2)
  expect(await sandbox.requests('Categories/Get')).toHaveLength(1)
})

road('no secret of a sign-in can be read on its way or afterwards', async ({ open, sandbox }) => {
  const page = await open()
  const seen: string[] = []
  page.on('console', (message) => seen.push(message.text()))
  page.on('framenavigated', (frame) => seen.push(frame.url()))
  page.on('request', (request) => seen.push(request.url(), request.postData() ?? ''))
  const entries = () => page.evaluate(() => history.length)
  const before = await entries()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await expect.poll(() => sandbox.requests('VQ_CC_CardsList')).toHaveLength(1)

  // The first tap adds the one that catches the Back button.
  expect(await entries()).toBe(before + 1)
  seen.push(
    await page.evaluate(() => JSON.stringify([history.state, localStorage, sessionStorage])),
  )
  const [login] = await sandbox.requests('ApplicationUser/Login')
  const secrets = ['Rudaza@123', '2580', (await sandbox.state()).codes[MAIN]!, tokenIn(login!)]
  // The last is a parameter of the cards' list, which travels encrypted like those of all services.
  for (const secret of [...secrets, 'Status'])
    expect(seen.join('\n')).not.toMatch(RegExp(`(?<!\\w)${secret}(?!\\w)`))
})
