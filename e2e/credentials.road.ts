import { expect, road } from './road'
import {
  choosePin,
  enterCode,
  enterNumber,
  enterPassword,
  enterPin,
  home,
  proveIdentity,
} from './signIn'

const MAIN = '0790000001'

road(
  'a forgotten password is replaced after a check of the identity',
  async ({ open, sandbox }) => {
    const page = await open('en', { expected: [/net::ERR/] })
    const done = page.getByRole('dialog').getByRole('button', { name: 'Done' })
    await enterNumber(page, MAIN)
    await page.getByRole('link', { name: 'Forgot password ?' }).click()
    await proveIdentity(page, '0790000002')
    await expect(page.getByText("These details don't match")).toBeVisible()
    await done.click()
    await page.getByLabel('National ID').fill('9990000001')
    await page.getByRole('button', { name: 'Continue' }).click()
    await enterCode(page, sandbox, MAIN)

    const fields = ['Password', 'Confirm new Password'].map((name) =>
      page.getByRole('textbox', { name, exact: true }),
    )
    const choose = async (password: string) => {
      for (const field of fields) await field.fill(password)
      await page.getByRole('button', { name: 'Confirm', exact: true }).click()
    }
    await choose('Rudaza-456')
    await expect(page.getByText('Your Password must have a minimum')).toBeVisible()
    await choose('Rudaza@123')
    await expect(page.getByText('should differ from the old one')).toBeVisible()
    await done.click()

    // The server sets the password, but the response is lost. Only this one can be used then.
    await sandbox.rule({ name: 'ApplicationUser/ForgetPassword', drop: 'after' })
    await choose('Rudaza@456')
    await expect(page.getByText('No answer came')).toBeVisible()
    await done.click()
    await choose('Rudaza@789')
    await expect(page.getByText('Your earlier change was done after all')).toBeVisible()
    await done.click()
    await choose('Rudaza@456')
    await expect(page.getByText('Password changed successfully')).toBeVisible()
    await done.click()
    await enterPin(page)
    await expect(home(page)).toBeVisible()
  },
)

road('a new PIN needs the code that was sent for it', async ({ open, sandbox }) => {
  const page = await open()
  await enterNumber(page, MAIN)
  await enterPassword(page)
  await enterCode(page, sandbox, MAIN)
  await page.getByRole('link', { name: 'Forgot your PIN?' }).click()
  await proveIdentity(page, MAIN)

  await page.getByText('A 4 digits verification code').waitFor()
  const sent = (await sandbox.state()).codes[MAIN]
  await page.keyboard.type(sent === '0000' ? '1111' : '0000')
  await choosePin(page, '6789')
  await expect(page.getByText('Code Must not be sequential')).not.toHaveCount(0)
  await choosePin(page, '4826')
  await page.getByRole('dialog', { name: 'Wrong code' }).getByRole('button').click()

  const resend = page.getByRole('link', { name: 'Resend code' }).filter({ visible: true })
  await resend.click()
  await expect(resend).toBeDisabled()
  await expect.poll(() => sandbox.requests('VQ_InitiateSetPIN_V1')).toHaveLength(2)
  await page.keyboard.type((await sandbox.state()).codes[MAIN]!)
  await choosePin(page, '4826')
  await page
    .getByRole('dialog', { name: 'PIN Code successfully changed' })
    .getByRole('button')
    .click()
  await expect(home(page)).toBeVisible()
  expect((await sandbox.state()).wallets[MAIN]?.pin).toBe('4826')
})
