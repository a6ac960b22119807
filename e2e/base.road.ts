import type { LoggedRequest } from '../sandbox/requestLog'
import { expect, road } from './road'
import { enterPassword, home, signIn } from './signIn'

const MAIN = '0790000001'

/** The private token that a sign-in or a renewal brought. */
const tokenIn = ({ answer }: LoggedRequest) => (answer as { data: { token: string } }).data.token

road('a private call says who asks, and not what for', async ({ open, sandbox }) => {
  const page = await open()
  const sent = page.waitForRequest((request) => !!request.postData()?.includes('VQ_CC_CardsList'), {
    timeout: 60_000,
  })
  await signIn(page, sandbox)
  expect((await sent).postDataJSON()).toEqual({
    requestObj: {
      method: 'POST',
      apiName: 'VQ_CC_CardsList',
      params: expect.stringMatching(/^[\w+/]{22}==$/),
      extras: { isUserToken: true, isLanguageID: true, isPassword: true },
    },
  })

  const [login] = await sandbox.requests('ApplicationUser/Login')
  const { deviceId, iPAddress } = (login!.params as { loginLogs: Record<string, string> }).loginLogs
  await expect.poll(() => sandbox.requests('VQ_CC_CardsList')).toHaveLength(1)
  const [call] = await sandbox.requests('VQ_CC_CardsList')
  expect(call!.params).toEqual({ Status: '0' })
  expect(call!.headers).toMatchObject({
    authorization: `Bearer ${tokenIn(login!)}`,
    'x-locale': '1',
    'app-version': '1.0.0',
    'os-version': 'Android',
    'device-os': 'Android',
    'device-type': expect.stringContaining('Chrome'),
    'device-id': deviceId,
    location: expect.stringMatching(`^${iPAddress}Amman`),
    accept: 'Application/json',
  })
})

road('a token that has expired is renewed once for all who need it', async ({ open, sandbox }) => {
  const page = await open()
  const reply = { succeeded: false, data: null, Response: -1, Msg: 'Expired User Token' }
  const names = ['RudazaBalance', 'VQ_CC_CardsList']
  for (const name of names) await sandbox.rule({ name, reply })
  await signIn(page, sandbox)

  const responses = async (name: string) =>
    (await sandbox.requests(name)).map(({ answer }) => (answer as typeof reply | null)?.Response)
  for (const name of names) await expect.poll(() => responses(name)).toEqual([-1, 1])
  const [renewal, ...others] = await sandbox.requests('ApplicationUser/RenewToken')
  expect(others).toEqual([])
  const [, repeated] = await sandbox.requests('RudazaBalance')
  expect(repeated!.headers.authorization).toBe(`Bearer ${tokenIn(renewal!)}`)
})

road('a reload keeps language, holder and the lists of the day', async ({ open, sandbox }) => {
  const page = await open('ar')
  await page.getByRole('button', { name: 'English' }).click()
  await signIn(page, sandbox)
  // The kept list and one that is too long to keep.
  await expect.poll(() => sandbox.requests('Categories/Get')).toHaveLength(1)
  await expect.poll(() => sandbox.requests('Billers/Get')).toHaveLength(1)

  await page.reload()
  await page.getByRole('button', { name: 'Done' }).click()
  await enterPassword(page)
  await expect(home(page)).toBeVisible()
  await expect(page.getByText(/^Good \w+, Leila$/)).toBeVisible()
  await expect.poll(() => sandbox.requests('Billers/Get')).toHaveLength(2)
  expect(await sandbox.requests('Categories/Get')).toHaveLength(1)
})

road('no secret of a sign-in stays where others may look', async ({ open, sandbox }) => {
  const page = await open()
  const seen: string[] = []
  page.on('console', (message) => seen.push(message.text()))
  page.on('framenavigated', (frame) => seen.push(frame.url()))
  const entries = () => page.evaluate(() => history.length)
  const before = await entries()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()

  expect(await entries()).toBe(before)
  seen.push(
    page.url(),
    await page.evaluate(() => JSON.stringify([history.state, localStorage, sessionStorage])),
  )
  const [login] = await sandbox.requests('ApplicationUser/Login')
  const secrets = ['Rudaza@123', '2580', (await sandbox.state()).codes[MAIN]!, tokenIn(login!)]
  for (const secret of secrets)
    expect(seen.join('\n')).not.toMatch(RegExp(`(?<!\\w)${secret}(?!\\w)`))
})
