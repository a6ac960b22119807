import { testFile } from './files'
import { expect, road } from './road'
import { home, signIn } from './signIn'

road('a holder near the limit requests a higher limit profile', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await signIn(page, sandbox, '0790000035')
  await press('Upgrade Limit Profile')
  await expect(page.getByText('Debit Transactions Amount')).toBeVisible()
  await press('Next')

  await press('Next')
  await expect(page.getByText('Note is Required')).toBeVisible()
  for (const [field, choice] of [
    [/^Why do you need/, 'I run a business'],
    [/^What is the purpose/, 'Savings'],
  ] as const) {
    await page.getByRole('button', { name: field }).click()
    await page.getByText(choice).click()
  }
  await page.getByRole('textbox', { name: 'Notes' }).fill('My shop grows!')
  // Looking at the limits again doesn't empty the form.
  await press('Back')
  await press('Next')
  await press('Next')
  await press('PIN Code')
  // The response gets lost. The wallet's new status tells that the request arrived.
  await sandbox.rule({ name: 'VQ_RequestToUpgradeLimit', drop: 'after' })
  for (const key of '2580') await press(key)
  await expect(page.getByText('It may have been done')).toBeVisible()
  await press('Done')
  await expect(page.getByText('Your request is under review')).toBeVisible()
  await press('Done')
  await home(page).waitFor()
  const [{ params } = {}] = await sandbox.requests('VQ_RequestToUpgradeLimit')
  expect(params).toMatchObject({ RequestType: '1', ReasonId: '4', Note: 'My shop grows' })
})

road('required documents are uploaded under their names', async ({ open, sandbox }) => {
  const page = await open('en', { expected: [/ERR_EMPTY_RESPONSE/] })
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click()
  const attach = async (document: string, file: string) => {
    await press(`${document}, Select Files`)
    const chooser = page.waitForEvent('filechooser')
    await press('Upload document')
    await (await chooser).setFiles(testFile(file))
  }
  await signIn(page, sandbox, '0790000033')
  await press('Upload documents')
  await attach('Salary Slip', 'slip.pdf')
  await attach('Salary Slip', 'slip.pdf')
  await attach('Bank Statement', 'slip.pdf')
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled()
  await attach('Rent Contract', 'rent.png')
  await press('Remove Salary Slip 2')
  await page.getByRole('textbox', { name: 'Note' }).fill('As you asked')
  // After a lost request the files needn't be chosen again.
  await sandbox.rule({ name: 'VQ_RequestToUpgradeLimit', drop: 'before' })
  await press('Submit')
  await press('Done')
  await press('Submit')
  await expect(page.getByText('Your documents has been uploaded')).toBeVisible()
  await press('Done')
  await home(page).waitFor()

  const [{ params } = {}] = await sandbox.requests('VQ_RequestToUpgradeLimit')
  const sent = JSON.parse((params as { Documents: string }).Documents)
  expect(sent).toEqual([
    { label: 'Salary Slip', url: expect.stringMatching(/_ZUZ_Salary Slip_1\.pdf$/) },
    { label: 'Bank Statement', url: expect.stringMatching(/_ZUZ_Bank Statement_2\.pdf$/) },
    { label: 'Rent Contract', url: expect.stringMatching(/_ZUZ_Rent Contract_3\.jpg$/) },
  ])
  const slip = await fetch(`${sandbox.url}/${sent[0].url}`)
  expect(slip.headers.get('content-type')).toBe('application/pdf')

  // The new status of the wallet shows at once.
  await page.evaluate(() => phone.navigate('Inbox'))
  await expect(page.getByText('No Messages')).toBeVisible()
})
