import type { Page } from '@playwright/test'
import { zoneOf } from '../sandbox/identityCards'
import type { Person } from '../sandbox/people'
import { see } from './captures'
import { showFace } from './classicFace'
import { expect, road } from './road'
import { home, signIn } from './signIn'

const BASHAR = '0790000018'

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click()

const pick = async (page: Page, field: RegExp, row: string) => {
  await page.getByRole('button', { name: field }).click()
  await press(page, row)
}

/** The text that a camera recognises on an ID card with this national number. */
const cardOf = (nationalId: string) => {
  const person = {
    nationalId,
    documentNumber: 'JOR00018',
    birthDate: '1990-05-15',
    expiryDate: '2031-06-30',
    nationality: 'JOR',
    name: { english: 'Bashar Issam Halim Fayez' },
  } as Person
  return {
    front: { text: `Name: Bashar Fayez\n${nationalId}`, faces: [{}] },
    back: { text: ['30/06/2031 Expiry Date', ...zoneOf(person)].join('\n') },
  }
}

road('the classic update renews a card, a face and a record', async ({ open, sandbox }) => {
  road.slow()
  const asked = ['UPLOADIDIMAGE', 'city', 'email']
  // The record of this holder lacks the national number, which the sign-in tells too.
  const values = { NationalNumber: '' }
  await sandbox.patch({ wallets: { [BASHAR]: { kyc: { asked, values } } } })
  const page = await open('en', { phone: { capture: {} }, expected: [/UpdateKyc/] })
  await signIn(page, sandbox, BASHAR)
  await press(page, 'Skip')
  await page.evaluate(() =>
    phone.navigate('MyProfileStackScreen', { screen: 'PersonalInformation' }),
  )
  await expect(page.getByLabel('Job Title')).toHaveValue('Designer')
  await press(page, 'Update Information')

  const scan = async ({ front, back }: ReturnType<typeof cardOf>) => {
    await press(page, /Got It/)
    await see(page, back)
    await press(page, /Got It/)
    await see(page, front)
  }
  await scan(cardOf('9990000001'))
  await expect(page.getByRole('dialog', { name: 'Scan ID Error' })).toBeVisible()
  await press(page, 'Done')
  await see(page, {})
  await scan(cardOf('9990000018'))

  await press(page, 'Next')
  await see(page, { faces: [{}] })
  await showFace(page)
  // The video takes six seconds, and more on a busy machine.
  await expect(page.getByText('Additional information')).toBeVisible({ timeout: 45_000 })
  // A selfie that was sent can be taken again, or kept.
  await press(page, 'Back')
  await press(page, 'Next')
  await press(page, 'Get Started')
  await expect(page.getByRole('button', { name: 'Retake' })).toBeVisible()
  await press(page, 'Confirm')
  await pick(page, /^Permanent address\( City/, 'Irbid')
  await press(page, 'Next')
  await page.getByLabel('Email').fill('bashar@mail.example.com')
  await page.getByRole('checkbox').click()
  await sandbox.rule({ name: 'UpdateKyc/Create/v2', drop: 'after' })
  await press(page, 'Confirm')
  await page.getByRole('dialog', { name: 'No answer came' }).getByRole('button').click()
  await expect(page.getByText('Your update request has been submitted')).toBeVisible()

  const { params } = (await sandbox.requests('UpdateKyc/Create/v2')).at(-1)!
  expect(params).toMatchObject({
    documentNumber: 'JOR00018',
    documentExpiry: '30/06/2031',
    idimagepath: expect.stringContaining('_frontIdImage'),
    coimagepath: expect.stringContaining('_selfieVideo'),
    placeOfBirth: 'JOR',
    email: 'bashar@mail.example.com',
    languageID: '',
    jobTitle: 'Designer',
  })
  await press(page, 'Next')
  await expect(home(page)).toBeVisible()
})
