import { everywhere } from './everywhere'
import { authorise } from './pay'
import { expect, road } from './road'
import { enterCode, enterPin, home, proveIdentity, signIn } from './signIn'

everywhere(
  'the profile menu opens the settings, switches the language and signs out',
  async ({ start, sandbox }) => {
    const holder = await start()
    await signIn(holder, sandbox)
    await holder.tap('My Profile')
    await holder.see('leila haddad')
    await holder.see('Up To Date')
    await holder.tap('Settings')
    await holder.tap('Do not Disturb Mode')
    await expect.poll(() => holder.isOn('Do not Disturb Mode')).toBe(true)
    expect((await sandbox.state()).wallets['0790000001']!.isSilent).toBe(true)

    await holder.tap(/^Language/)
    await holder.tap('Arabic')
    await holder.tap('Confirm')
    await holder.see('الإعدادات')
    await holder.shot('arabic')
    await holder.tap(/^اللغة/)
    await holder.tap('الإنجليزية')
    await holder.tap('تأكيد')
    await holder.see('Settings')

    await holder.back()
    await holder.tap('Log Out')
    await holder.tap('Yes')
    await holder.see('Wallet ID')
  },
)

road(
  'a new password and a new PIN work at once, also after a lost response',
  async ({ open, sandbox }) => {
    const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
    const wallet = async () => (await sandbox.state()).wallets['0790000001']!
    await signIn(page, sandbox)
    await home(page).waitFor()
    await page.evaluate(() => phone.navigate('ChangePassword'))
    const fill = async (names: string[], values: string[]) => {
      for (const [index, name] of names.entries())
        await page.getByRole('textbox', { name, exact: true }).fill(values[index]!)
    }
    const passwords = ['Current Password', 'New Password', 'Confirm new Password']
    const change = page.getByRole('button', { name: 'Change Password' })
    await fill(passwords, ['Wrong@123', 'Other@456', 'Other@456'])
    await change.click()
    await expect(page.getByText('The current Password that you entered is wrong')).toBeVisible()
    await page.getByRole('button', { name: 'Done' }).click()

    await sandbox.rule({ name: 'ApplicationUser/ChangePassword', drop: 'after' })
    await fill(passwords, ['Rudaza@123', 'Other@456', 'Other@456'])
    await change.click()
    await expect(page.getByText('Password changed successfully')).toBeVisible()
    expect((await wallet()).password).toBe('Other@456')
    await page.getByRole('button', { name: 'Done' }).click()
    await home(page).waitFor()

    await page.evaluate(() => phone.navigate('ChangePin'))
    await fill(['Current PIN', 'New PIN Code', 'Confirm new PIN'], ['2580', '1379', '1379'])
    // The check that follows fails too. The next try finds the change done.
    await sandbox.rule({ name: 'ApplicationUser/UpdatePinCode', drop: 'after' })
    await sandbox.rule({ name: 'ApplicationUser/CheckLoginV2', drop: 'after' })
    await page.getByRole('button', { name: 'Change PIN' }).click()
    await expect(page.getByText('No answer came')).toBeVisible()
    await page.getByRole('button', { name: 'Done' }).click()
    await page.getByRole('button', { name: 'Change PIN' }).click()
    await expect(page.getByText('Great, Your PIN changed successfully')).toBeVisible()
    // The sign-in that follows fails behind the home page.
    await sandbox.rule({ name: 'ApplicationUser/Login', drop: 'before' })
    await page.getByRole('button', { name: 'Done' }).click()
    await home(page).waitFor()
    expect((await wallet()).pin).toBe('1379')
  },
)

road(
  'a forgotten PIN and a forgotten password are replaced by SMS code',
  async ({ open, sandbox }) => {
    const page = await open()
    const number = '0790000001'
    await signIn(page, sandbox)
    await home(page).waitFor()
    await page.evaluate(() => phone.navigate('ChangePin'))
    await page.getByText('Forget PIN?').click()
    await page.getByRole('button', { name: 'Back' }).click()
    await expect(page.getByText('To Reset your PIN code')).toBeHidden()
    await expect(page.getByText('Please enter the PIN code')).toBeHidden()
    await page.getByText('Forget PIN?').click()
    await proveIdentity(page, number)
    await enterCode(page, sandbox, number)
    await page.getByRole('textbox', { name: 'New PIN Code', exact: true }).fill('1379')
    await page.getByRole('textbox', { name: 'Confirm new PIN' }).fill('1379')
    await page.getByRole('button', { name: 'Save' }).click()
    await page.getByRole('button', { name: 'Done' }).click()
    await home(page).waitFor()

    await page.evaluate(() => phone.navigate('ChangePassword'))
    await page.getByText('Forget Password?').click()
    await page.getByRole('textbox', { name: /^Code, 5 / }).pressSequentially('00000')
    await expect(page.getByText('code you have entered is incorrect')).toBeVisible()
    await page.getByRole('button', { name: 'Retry' }).click()
    await enterCode(page, sandbox, number)
    await page.getByRole('textbox', { name: 'Password', exact: true }).fill('Other@456')
    await page.getByRole('textbox', { name: 'Confirm Password' }).fill('Other@456')
    await page.getByRole('button', { name: 'Save' }).click()
    await page.getByRole('button', { name: 'Done' }).click()
    await home(page).waitFor()
    expect((await sandbox.state()).wallets[number]).toMatchObject({
      pin: '1379',
      password: 'Other@456',
    })
  },
)

road(
  'a phone is removed from the wallet, and removing this one signs out',
  async ({ open, sandbox }) => {
    const page = await open()
    const number = '0790000001'
    await signIn(page, sandbox, number)
    await home(page).waitFor()
    const devices = async () => (await sandbox.state()).wallets[number]!.devices
    await expect.poll(devices).toHaveLength(1)
    const [own] = await devices()
    const other = { ...own!, requestId: 'other', deviceID: 'other', deviceName: 'Old phone' }
    await sandbox.patch({ wallets: { [number]: { devices: [own!, other] } } })
    await page.evaluate(() => phone.navigate('MyProfileStackScreen', { screen: 'YourDevices' }))
    await page.getByRole('button', { name: 'Remove Device: Old phone' }).click()
    await page.getByRole('button', { name: 'Remove', exact: true }).click()
    await expect(page.getByText('Old phone')).toHaveCount(0)

    await page.getByRole('button', { name: /^Remove Device/ }).click()
    await page.getByRole('button', { name: 'Remove', exact: true }).click()
    await expect(page.getByLabel('Wallet ID')).toBeVisible()
  },
)

road(
  'the menu answers questions, and shows limits, papers and numbers',
  async ({ open, sandbox }) => {
    const page = await open()
    await signIn(page, sandbox)
    await home(page).waitFor()
    const go = (screen: string) =>
      page.evaluate((screen) => phone.navigate('MyProfileStackScreen', { screen }), screen)
    await go('FAQs')
    await page.getByRole('textbox', { name: 'Search' }).fill('PIN')
    await page.getByRole('button', { name: 'I forgot my PIN. What now?' }).click()
    await expect(page.getByText(/set a new one with your ID number/)).toBeVisible()
    await go('ChargeAndLimitsLocal')
    await page.getByRole('tab', { name: 'Per Month' }).click()
    await expect(page.getByText(/^JOD \d+/).first()).toBeVisible()
    await go('ContactUs')
    await expect(page.getByRole('button', { name: /^Voza Memebers number/ })).toBeVisible()
    await go('PrivacyPolicy')
    await expect(page.frameLocator('iframe').getByText(/what the law asks/)).toBeVisible()
  },
)

road(
  'closing the wallet asks for a reason and the PIN, and can be asked for once',
  async ({ open, sandbox }) => {
    const page = await open()
    const number = '0790000001'
    await signIn(page, sandbox)
    await home(page).waitFor()
    const openAccount = () =>
      page.evaluate(() => phone.navigate('MyProfileStackScreen', { screen: 'MyAccount' }))
    const close = page.getByRole('button', { name: 'Close My Account' })
    // The PIN was changed on another phone, so the stored one is outdated.
    await sandbox.patch({ wallets: { [number]: { pin: '1379' } } })
    await openAccount()
    await close.click()
    await expect(page.getByText('changed, for example on another phone')).toBeVisible()
    // The field has the focus at once, so screen readers say the reason with it.
    await expect(page.getByLabel('Code, 5 digits')).toHaveAccessibleDescription(
      /changed, for example on another phone/,
    )
    await enterCode(page, sandbox, number)
    await enterPin(page, '2580')
    await page.getByRole('dialog', { name: 'Wrong code' }).getByRole('button').click()
    await enterPin(page, '1379')
    await home(page).waitFor()

    await openAccount()
    await close.click()
    await page.getByRole('radio', { name: 'I have another wallet' }).click()
    await page.getByRole('button', { name: 'Close Account Request' }).click()
    await authorise(page, '1379')
    await page.getByRole('button', { name: 'Done' }).click()
    await home(page).waitFor()
    expect((await sandbox.state()).wallets[number]!.closing).toBe('2')

    await openAccount()
    await close.click()
    await expect(page.getByText('Your request is under processing')).toBeVisible()
  },
)
