import { expect, road } from './road'
import { home, signIn } from './signIn'

const NEW = '0790000020'

road('CliQ is joined, used under another name, and left', async ({ open, sandbox }) => {
  const page = await open()
  const wallet = async () => (await sandbox.state()).wallets[NEW]!
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click()
  const enterCode = async (purpose: 'alias' | 'cliq') => {
    const sent = async () => (await sandbox.state()).sentCodes[NEW]?.[purpose]?.code
    await expect.poll(sent).toBeTruthy()
    await page.getByRole('textbox', { name: 'Code, 4 digits' }).pressSequentially((await sent())!)
  }

  await signIn(page, sandbox, NEW)
  await press('Setup CliQ')
  await press('Subscribe')
  await expect(page.getByText('You need to approve Cliq terms')).toBeVisible()
  await press('Done')
  await page.getByRole('checkbox').click()
  await press('Subscribe')
  await enterCode('cliq')
  await press('Verify')
  await press('Done')
  await home(page).waitFor()

  await page.evaluate(() => phone.navigate('Cliq'))
  await press('CliQ Management')
  await press('Add your Alias Name')
  await page.getByRole('textbox', { name: 'Code, 4 digits' }).pressSequentially('0000')
  const alias = page.getByRole('textbox', { name: 'Alias' })
  await alias.fill('leilah')
  await press('Subscribe')
  await expect(page.getByText('Somebody else has this alias.')).toBeVisible()
  await press('Done')
  await alias.fill('new-20')
  await press('Subscribe')
  await expect(page.getByText('The verification code is wrong.')).toBeVisible()
  await press('Done')
  // With another code, the alias needn't be typed again.
  await press('Back')
  await enterCode('alias')
  await press('Subscribe')
  await press('Done')
  expect((await wallet()).textAlias).toBe('NEW20')

  const choose = async (option: string, card = /^Alias, /) => {
    await home(page).waitFor()
    await page.evaluate(() => phone.navigate('CliqManagement'))
    await press(card)
    await press(option)
    await enterCode('alias')
  }
  await choose('Edit')
  await page.getByRole('textbox', { name: 'EditAlias' }).fill('Cliq20')
  await press('Save')
  await press('Done')
  await choose('Set as Default for notification and SMS')
  await press('Done')
  expect(await wallet()).toMatchObject({ textAlias: 'CLIQ20', isTextAliasDefault: true })
  await choose('Delete Alias', /^Mobile number, /)
  await press('Confirm')
  await press('Done')
  expect((await wallet()).hasNumberAlias).toBe(false)

  await home(page).waitFor()
  await page.evaluate(() => phone.navigate('CliqManagement'))
  await page.getByRole('switch', { name: 'Set as your default CliQ account' }).click()
  await enterCode('alias')
  await expect(page.getByText('Your account is changed to default')).toBeVisible()
  await press('Done')

  await home(page).waitFor()
  await page.evaluate(() => phone.navigate('Cliq'))
  await press('Unsubscribe from CliQ')
  await press('Confirm')
  await enterCode('cliq')
  await press('Verify')
  await press('Done')
  await home(page).waitFor()
  expect((await wallet()).cliq.isRegistered).toBe(false)
})
