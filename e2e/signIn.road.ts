import type { Page } from '@playwright/test'
import { everywhere } from './everywhere'
import { testFile } from './files'
import { expect, holdCall, leaveAndReturn, road, shot } from './road'
import {
  choosePin,
  enterCode,
  enterNumber,
  enterPassword,
  enterPin,
  home,
  proveIdentity,
  signIn,
  unlock,
} from './signIn'

const MAIN = '0790000001'

const dismiss = async (page: Page, message: string) => {
  const popup = page.getByRole('dialog', { name: message })
  await popup.getByRole('button', { name: 'Done' }).click()
  await expect(popup).toBeHidden()
}

road(
  'wrong credentials are refused at each step, and the right ones sign in',
  async ({ open, sandbox }) => {
    const page = await open()
    await enterNumber(page, MAIN)
    await enterPassword(page, 'Rudaza@124')
    await expect(page.getByText('Enter correct password')).toBeVisible()
    await enterPassword(page)

    await page.getByLabel('Code, 5 digits').pressSequentially('00000')
    expect(await page.content()).not.toContain('Rudaza@123')
    await dismiss(page, 'Wrong code')
    await enterCode(page, sandbox, MAIN)

    // A phone's keyboard may offer the code of the SMS again.
    const pin = page.getByLabel('Code, 4 digits')
    await pin.fill((await sandbox.state()).codes[MAIN]!)
    await expect(pin).toHaveValue('')
    await enterPin(page, '1111')
    await dismiss(page, 'Wrong code')
    // The field keeps the focus after an error.
    await page.keyboard.type('2580')
    await expect(home(page)).toBeVisible()

    await expect.poll(async () => (await sandbox.state()).wallets[MAIN]?.devices).toHaveLength(1)
    const stored = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))
    for (const secret of ['Rudaza@123', '2580', (await sandbox.state()).codes[MAIN]!])
      expect(stored).not.toContain(secret)
  },
)

road('a fourth phone replaces the one that was unused for longest', async ({ open, sandbox }) => {
  const number = '0790000003'
  const page = await open()
  await enterNumber(page, number)
  await enterPassword(page)
  await proveIdentity(page, number)
  await enterCode(page, sandbox, number)
  await enterPin(page)
  await expect(home(page)).toBeVisible()
  await expect
    .poll(async () => {
      const { devices } = (await sandbox.state()).wallets[number]!
      return devices.filter((row) => !row.isDeleted).map((row) => row.deviceName)
    })
    .toEqual(['iPhone 13', 'HUAWEI ELS', expect.stringContaining('Chrome')])
})

everywhere('on a known phone the password is enough to sign in', async ({ start, sandbox }) => {
  const holder = await start()
  await signIn(holder, sandbox)
  await holder.see('Home')

  await holder.restart()
  await holder.see('Biometric is not supported')
  await holder.tap('Done')
  await enterPassword(holder, 'wrong')
  await holder.see('Enter correct password')
  await enterPassword(holder)
  await holder.see('Home')

  await holder.leave(16_000)
  await holder.tap('Done')
  await holder.pressBack()
  await holder.leave(1000)
  await enterPassword(holder)
  await holder.seeNo('Password')
  await holder.see('Home')
})

everywhere(
  'a fingerprint signs in, and five wrong ones disable the sensor',
  async ({ start, sandbox }) => {
    const holder = await start({
      phone: { biometrics: { kind: 'fingerprint', answers: ['success', 'fail'] } },
    })
    await signIn(holder, sandbox)
    await holder.see('Home')
    await holder.restart()
    await holder.see('Home')

    await holder.leave(16_000)
    for (let tries = 1; tries < 5; tries++) await holder.tap(/fingerprint/i)
    await holder.seeNo(/fingerprint/i)
    await holder.see('Password')
  },
)

const barred: [number: string, what: string, name: string][] = [
  ['0790000009', 'blocked', "You've exceeded the number tries"],
  ['0790000010', 'suspended', 'Visit the nearest Rudaza shop'],
  ['0790000011', 'frozen', 'Your account has been freezed'],
  ['0790000012', 'under review', 'Your wallet is under review'],
  ['0790000017', 'owed an agreement', 'then click agree button'],
  ['0790000022', 'rejected', 'Take an Image for Your Document'],
]
for (const [number, what, text] of barred)
  road(`a wallet that is ${what} says so`, async ({ open, sandbox }) => {
    const page = await open()
    await signIn(page, sandbox, number)
    await expect(page.getByText(text)).toBeVisible()
    await shot(page, what)
    // Back must not return to the completed sign-in.
    await page.evaluate(() => phone.back())
    await expect(page.getByRole('status').or(page.getByRole('dialog'))).toBeVisible()
    await expect(page.getByText(text)).toBeVisible()
  })

road('a blocked wallet is unblocked, also if the code arrives late', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await sandbox.patch({ wallets: { [MAIN]: { status: 'blocked' } } })

  const comeBack = async () => {
    await leaveAndReturn(page)
    await unlock(page)
    await expect(page.getByRole('dialog', { name: 'Login' })).toBeHidden()
  }
  await comeBack()
  await page.getByRole('button', { name: 'Unblock' }).click()
  await proveIdentity(page, MAIN)
  await page.getByText('A 4 digits verification code').waitFor()
  await comeBack()
  await enterCode(page, sandbox, MAIN)
  await choosePin(page, '4826')
  await expect(home(page)).toBeVisible()
})

road(
  'a holder who must verify the number again can not skip the code',
  async ({ open, sandbox }) => {
    const page = await open()
    await signIn(page, sandbox)
    await expect(home(page)).toBeVisible()
    const refusal = { succeeded: false, msg: 'Please close the App', data: null }
    const lockOut = async () => {
      await sandbox.rule({ name: 'ApplicationUser/RenewToken', reply: refusal })
      await leaveAndReturn(page)
      await unlock(page)
    }
    await lockOut()
    await enterCode(page, sandbox, MAIN)
    await enterPin(page)
    await expect(home(page)).toBeVisible()

    await lockOut()
    await page.getByRole('heading', { name: 'Verify your phone number' }).waitFor()
    await page.getByRole('button', { name: 'Back' }).click()
    await expect(page.getByLabel('Wallet ID')).toBeVisible()
  },
)

road(
  'the first sign-in to a wallet from a shop sets the PIN and the password',
  async ({ open, sandbox }) => {
    const number = '0790000005'
    const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
    await enterNumber(page, '00962790000005')
    await enterCode(page, sandbox, number)
    await proveIdentity(page, number)
    await enterCode(page, sandbox, number)
    await choosePin(page, '2589')
    await page.getByLabel('Password', { exact: true }).fill('Shop@1234')
    await page.getByLabel('Confirm Password').fill('Shop@1234')
    await page.getByRole('checkbox').click()
    // The PIN and the password are set, but this response and those to the next requests are lost.
    await sandbox.rule({ name: 'Registrations/RegisterShops', drop: 'after' })
    for (const name of [
      'Registrations/Get',
      'Registrations/UpdateIsSetPin',
      'ApplicationUser/Login',
    ])
      await sandbox.rule({ name, drop: 'before' })
    await page.getByRole('button', { name: 'Confirm' }).click()
    const lost = page.getByRole('dialog', { name: 'Please try again' })
    for (const next of [
      'Registrations/Get',
      'Registrations/UpdateIsSetPin',
      'ApplicationUser/Login',
    ]) {
      await lost.getByRole('button', { name: 'Retry' }).click()
      await expect.poll(() => sandbox.requests(next)).toHaveLength(1)
    }
    await shot(page, 'lost')
    // Signing in from the number works too.
    await lost.getByRole('button', { name: 'Login' }).click()
    await enterNumber(page, number)
    await enterPassword(page, 'Shop@1234')
    await enterCode(page, sandbox, number)
    await enterPin(page, '2589')
    await expect(home(page)).toBeVisible()
    const { pin, password, registration } = (await sandbox.state()).wallets[number]!
    expect({ pin, password, ...registration }).toMatchObject({
      pin: '2589',
      password: 'Shop@1234',
      isSetPin: true,
    })
  },
)

road('a first PIN is taken once, also if the sign-in is cancelled', async ({ open, sandbox }) => {
  const number = '0790000006'
  const page = await open()
  await enterNumber(page, number)
  await enterPassword(page)
  await enterCode(page, sandbox, number)
  await proveIdentity(page, number)
  await enterCode(page, sandbox, number)
  const held = holdCall(page, 'Registrations/Get')
  await choosePin(page, '2589')
  const letGo = await held
  await page.getByRole('button', { name: 'Cancel' }).click()
  await letGo()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(home(page)).toBeVisible()
})

road('the next holder sees no data of the previous one', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  await page.getByRole('button', { name: 'My Profile' }).first().click()
  await page.getByRole('button', { name: 'Change your Profile Picture' }).click()
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Upload a Picture' }).click()
  await leaveAndReturn(page)
  await dismiss(page, 'error')
  await page.getByRole('button', { name: 'Switch accounts' }).click()
  await page.getByLabel('Wallet ID').waitFor()
  // A picture that is picked only now would be uploaded for the previous holder.
  await (await chooser).setFiles(testFile('me.png'))
  await signIn(page, sandbox, '0790000014')
  await expect(home(page)).toBeVisible()
  expect(await sandbox.requests('UploadFiles/UploadAvatar')).toEqual([])
  const stored = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))
  expect(stored).not.toMatch(/Leila|0790000001/)
})

road('all tabs of a browser share one signed-in holder', async ({ open, sandbox }) => {
  const page = await open()
  const other = await page.context().newPage()
  await other.goto(sandbox.url)
  await other.getByRole('button', { name: 'Get Started' }).waitFor()

  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()
  // The other tab takes over the new holder, and doesn't overwrite the session.
  await dismiss(other, 'error')
  await page.reload()
  await unlock(page)
  await expect(page.getByText('1,250.750')).toBeVisible()

  await other.getByRole('button', { name: 'Switch accounts' }).click()
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()
  await signIn(other, sandbox, '0790000014')
  await expect(home(other)).toBeVisible()
  await unlock(page)
  await expect(home(page)).toBeVisible()
  const stored = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))
  expect(stored).not.toMatch(/07900000|99900000|Leila/)
})

road(
  'a lost response is reported at each step, and a retry continues',
  async ({ open, sandbox }) => {
    const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
    const lose = (name: string) => sandbox.rule({ name, drop: 'before' })

    await lose('isValidRudazaNumber')
    await enterNumber(page, MAIN)
    await dismiss(page, 'Please try again')
    // Only the code 1 means that the number has a wallet.
    const reply = { Response: 2, Msg: 'Being moved' }
    await sandbox.rule({ name: 'isValidRudazaNumber', reply })
    await page.keyboard.press('Enter')
    await expect(page.getByText('Being moved')).toBeVisible()
    await dismiss(page, 'Please try again')
    await page.keyboard.press('Enter')

    await lose('ApplicationUser/CheckLoginV2')
    await enterPassword(page)
    await dismiss(page, 'Please try again')
    await lose('UserDevicesLogin/Get')
    await page.keyboard.press('Enter')
    await dismiss(page, 'Please try again')
    await page.keyboard.press('Enter')

    await lose('Registrations/Get')
    await enterCode(page, sandbox, MAIN)
    await dismiss(page, 'Please try again')
    // The code was right, so it stays.
    await page.getByRole('button', { name: 'Verify' }).click()

    await lose('ApplicationUser/Login')
    await enterPin(page)
    await dismiss(page, 'Please try again')
    await enterPin(page)
    await expect(home(page)).toBeVisible()

    const phones = async () => (await sandbox.state()).wallets[MAIN]!.devices
    await expect.poll(phones).toHaveLength(1)
    // While the list of phones fails to load, this one isn't taken for a removed one.
    await page.reload()
    await dismiss(page, 'error')
    await lose('UserDevicesLogin/Get')
    const retried = page.waitForResponse(/UserDevicesLogin\/Get/)
    await enterPassword(page)
    await retried
    await expect(home(page)).toBeVisible()

    // Its removal is noticed by a later retry.
    const devices = (await phones()).map((row) => ({ ...row, isDeleted: 1 as const }))
    await sandbox.patch({ wallets: { [MAIN]: { devices } } })
    await page.reload()
    await dismiss(page, 'error')
    await lose('UserDevicesLogin/Get')
    await enterPassword(page)
    await expect(home(page)).toBeVisible()
    await expect(page.getByText('This phone was removed')).toBeVisible()
  },
)

road('a second press during a slow response waits for it', async ({ open, sandbox }) => {
  const page = await open()
  await enterNumber(page, MAIN)
  const held = holdCall(page, 'CheckLoginV2')
  await enterPassword(page)
  const letGo = await held
  await page.getByRole('button', { name: 'Login' }).click()
  await expect(page.getByRole('progressbar')).toBeVisible()
  await letGo()
  await expect(page.getByLabel('Code, 5 digits')).toBeFocused()
  const codes = async () => (await sandbox.requests('SendRudazaVerificationCode')).length
  await expect.poll(codes).toBe(1)
  expect(await sandbox.requests('ApplicationUser/CheckLoginV2')).toHaveLength(1)
})

road('neither damaged storage nor a full disk keeps a holder out', async ({ open, sandbox }) => {
  const page = await open()
  await page.evaluate(() => localStorage.setItem('deviceId', 'an id\u0001'))
  await page.reload()
  await signIn(page, sandbox)
  await expect(home(page)).toBeVisible()

  await page.evaluate(async () => {
    const opened = indexedDB.open('vault')
    await new Promise((resolve) => (opened.onsuccess = resolve))
    const change = opened.result.transaction('secrets', 'readwrite')
    for (const name of ['lastOTP', 'pinCode'])
      change.objectStore('secrets').put({ iv: new Uint8Array(12), data: new Uint8Array(32) }, name)
    await new Promise((resolve) => (change.oncomplete = resolve))
  })
  await page.reload()
  await unlock(page)
  // What was lost is asked for again.
  await enterCode(page, sandbox, MAIN)
  await enterPin(page)
  await expect(home(page)).toBeVisible()

  // A full disk takes no more records, but deletes them.
  await page.addInitScript(() => {
    const { put } = IDBObjectStore.prototype
    IDBObjectStore.prototype.put = function (...record) {
      const request = put.apply(this, record)
      request.onsuccess = () => this.transaction.abort()
      return request
    }
  })
  await page.reload()
  await dismiss(page, 'error')
  await page.getByRole('button', { name: 'Switch accounts' }).click()
  await signIn(page, sandbox, '0790000014')
  await expect(home(page)).toBeVisible()
  // Nothing could be stored, and nothing of the previous holder is left.
  await page.reload()
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()
})
