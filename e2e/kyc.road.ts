import type { Page } from '@playwright/test'
import { peopleOf } from '../sandbox/people'
import { scanCard, takeSelfie } from './captures'
import { onPhones } from './everywhere'
import { testFile, trackObjectUrls } from './files'
import { expect, road } from './road'
import type { Sandbox } from './sandbox'
import { enterNumber, home, signIn } from './signIn'

const inAmman = {
  position: { latitude: 31.9506, longitude: 35.9237 },
  permissions: { location: 'granted', camera: 'granted' },
} as const
/** A wallet that can be used although its record is out of date. */
const DUE = '0790000018'
const STOPPED = '0790000019'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const title = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible()
const answer = (page: Page, question: string | RegExp, choice: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: choice }).click()
async function pick(page: Page, field: RegExp, row: string) {
  await page.getByRole('button', { name: field }).click()
  await page.getByRole('dialog').getByRole('option', { name: row }).click()
}

async function begin(page: Page) {
  await press(page, 'Update Now')
  await page.getByRole('checkbox', { name: /^I Agree to/ }).click()
  await press(page, 'Start Update')
}

async function fillAddress(page: Page) {
  await expect(page.getByLabel('Street')).toHaveValue('Rainbow Street, Amman, Jordan')
  await page.getByLabel('Building number').fill('12')
  await page.getByLabel('Apartment number').fill('3')
  await press(page, 'Next')
}

async function addDocument(page: Page, number: number, name: string) {
  await page.getByRole('button', { name: `Document ${number}, Select Files` }).click()
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Upload Document')
  await (await chooser).setFiles(testFile(name))
}

const sent = async (sandbox: Sandbox, number: string) =>
  (await sandbox.state()).wallets[number]!.kyc.sent

road(
  'a stopped wallet can’t be used before its update, but after it',
  async ({ open, sandbox }) => {
    // This wallet has another message too, which must come after the update.
    await sandbox.patch({ wallets: { [STOPPED]: { limits: { upgradeStatus: '5' } } } })
    const page = await open('en', { phone: inAmman })
    await signIn(page, sandbox, STOPPED)
    await press(page, 'Update Now')
    await title(page, 'Update Your Information')
    await page.goBack()
    await expect(page.getByRole('dialog', { name: 'Update Information' })).toBeVisible()
    await page.evaluate(() => phone.open('zivozezov://paybills'))
    await press(page, 'Update Now')
    await press(page, 'Back')
    await enterNumber(page, STOPPED)
    await page.reload()

    await signIn(page, sandbox, STOPPED)
    await begin(page)
    await fillAddress(page)
    await page.getByLabel('Gross monthly income').pressSequentially('900.5')
    await press(page, 'Done')
    await title(page, 'Success')
    await press(page, 'Done')
    await press(page, 'Keep as current Profile')
    await expect(home(page)).toBeVisible()
    expect(await sent(sandbox, STOPPED)).toMatchObject({
      address_city: '1',
      grossMonthlyIncome: '900',
      jobTitle: 'Designer',
    })
    const [found] = (await sandbox.state()).mapHits
    expect(found).toMatchObject({
      screen: 'MapSelectionKYC',
      request: expect.stringContaining('latitudeDelta'),
    })
  },
)

road(
  'a Jordanian renews everything, from the card to the last question',
  async ({ open, sandbox }) => {
    const asked = ['idenCard', 'TAKESELFI', 'Address_City', 'jobTitle']
    const more = ['purposeOfUseRudaza', 'PlaceOfBirth', 'OtherNationality', 'PEP']
    await sandbox.patch({ wallets: { [DUE]: { kyc: { asked: [...asked, ...more] } } } })
    const { wallets } = await sandbox.state()
    const people = peopleOf(await sandbox.state())
    const person = people.find(({ nationalId }) => nationalId === wallets[DUE]!.nationalId)!
    const page = await open('en', { phone: inAmman, expected: [/status of 500|MWBridge/] })
    await signIn(page, sandbox, DUE)
    await begin(page)
    await title(page, 'ID Information')
    await press(page, 'Next')
    await scanCard(page, people[0]!)
    await title(page, 'Scan ID Error')
    await press(page, 'Done')
    await expect(page.getByText(/^Front of your/)).toBeVisible()
    await press(page, 'Back')
    await press(page, 'Next')
    await sandbox.rule({ name: 'VQ_KYC_CSPDDataInfo', drop: 'before' })
    await scanCard(page, person)
    await press(page, 'Retry')
    await sandbox.rule({ name: 'UploadFiles/UploadMultiFiles', http: 500 })
    await takeSelfie(page)
    // Whoever comes back can take another selfie.
    await press(page, 'Back')
    await press(page, 'Next')
    await press(page, 'Next')
    await expect(page.getByRole('button', { name: 'Retake' })).toBeVisible()
    await press(page, 'Confirm')
    await press(page, 'Start video')
    await expect(page.getByRole('button', { name: 'Send again' })).toBeVisible({ timeout: 60_000 })
    await press(page, 'Send again')
    await title(page, 'Confirm Your Information')
    await expect(page.getByText(person.name.english)).toBeVisible()
    await press(page, 'Next')
    await fillAddress(page)

    await answer(page, /currently working/, 'Yes')
    await pick(page, /^What is the nature of your work/, 'Education')
    await page.getByLabel('Name of company').fill('Jubeiha School')
    await page.getByLabel('Job Title').fill('Teacher')
    await pick(page, /^Work address \(City/, 'Irbid')
    await page.getByLabel('Work address (Street)').fill('Queen Rania Street')
    await page.getByLabel('Work address (Building Number)').fill('7')
    await answer(page, /partner in a company/, 'No')
    await page.getByLabel('Gross monthly income').fill('650')
    await press(page, 'Next')
    await expect(page.getByText('Required!')).toBeVisible()
    await answer(page, /another source of income/, 'No')
    await press(page, 'Next')

    await pick(page, /^Purpose of using Rudaza/, 'Saving')
    await pick(page, /^Place of Birth/, 'Jordan')
    await answer(page, /second nationality/, 'Yes')
    await pick(page, /^Other Nationality/, 'Egypt')
    await answer(page, /political position/, 'No')
    await page.getByRole('checkbox').click()
    await press(page, 'Done')
    await title(page, 'Success')
    expect(await sent(sandbox, DUE)).toMatchObject({
      documentNumber: person.documentNumber,
      coimagepath: expect.stringContaining('SelfiVideo'),
      idimagepath: expect.stringContaining('frontIdImage'),
      natureOfWork: '4',
      work_AddressCity: '2',
      hasOtherIncome: '0',
      purpousOfVQ: 'Saving',
      otherNationality: '61',
      pep: '0',
    })
  },
)

road('a retired resident sends documents, and again after a refusal', async ({ open, sandbox }) => {
  const asked = ['UPLOADIDIMAGE', 'PassportNumber', 'OtherDoc_IMGBK_PATH', 'IsWork']
  await sandbox.patch({
    wallets: { [DUE]: { nationality: 'Egypt', kyc: { asked: [...asked, 'ExtraDocument'] } } },
  })
  const page = await open('en', { phone: { ...inAmman, capture: { text: 'A passport' } } })
  const openFiles = await trackObjectUrls(page)
  await signIn(page, sandbox, DUE)
  await begin(page)
  await pick(page, /^Select your Additional Document/, 'Work permit')
  await press(page, 'Next')
  await title(page, 'Prepare your ID')
  await press(page, 'Next')
  for (const side of ['front side', 'back side', 'Work permit']) {
    await expect(page.getByRole('heading', { name: new RegExp(side) })).toBeVisible()
    await press(page, 'Take a photo')
    await press(page, 'Confirm')
  }
  // Whoever comes back sees each photo again, and can replace it.
  await expect(page.getByLabel('Passport Number')).toBeVisible()
  await press(page, 'Back')
  await press(page, 'Next')
  await press(page, 'Next')
  await press(page, 'Retake')
  await press(page, 'Take a photo')
  for (let photos = 0; photos < 3; photos++) await press(page, 'Confirm')
  await page.getByLabel('Passport Number').fill('A27418357')
  await press(page, 'Next')

  await answer(page, /currently working/, 'No')
  await page.getByLabel('source of income').fill('Pension')
  await page.getByLabel('Gross monthly income').fill('400')
  await press(page, 'Next')

  await addDocument(page, 1, 'pension.pdf')
  await addDocument(page, 2, 'lease.png')
  await press(page, 'Next')
  expect(await openFiles()).toBeGreaterThan(4)
  await page.getByRole('checkbox').click()
  await sandbox.rule({
    name: 'UpdateKyc/Create/v2',
    reply: { succeeded: false, msg: 'Try again in a minute' },
  })
  await press(page, 'Done')
  await expect(page.getByText('Try again in a minute')).toBeVisible()
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click()
  await press(page, 'Done')
  await title(page, 'Success')
  const { extraDoc, ...update } = await sent(sandbox, DUE)
  expect(update).toMatchObject({
    documentNumber: 'A27418357',
    otherDoc_IMGBK_PATH: '2',
    otherDoc_IMGFRNT_PATH: expect.stringContaining('OtherDoc_IMGFRNT_PATH'),
    SourceOfIncome: 'Pension',
    IsWork: '0',
  })
  expect(JSON.parse(extraDoc!)).toEqual([
    expect.stringContaining('ExtraDoc_0.pdf'),
    expect.stringContaining('ExtraDoc_1.jpg'),
  ])
  await press(page, 'Done')
  await expect(home(page)).toBeVisible()
  expect(await openFiles()).toBe(0)
})

onPhones(
  'an address is typed where there is no map, and no copy of a document stays on the phone',
  async ({ start, sandbox }) => {
    const asked = ['Address_City', 'ExtraDocument']
    await sandbox.patch({ wallets: { [DUE]: { kyc: { asked } } } })
    const holder = await start()
    const { os, storage } = holder.phone
    await signIn(holder, sandbox, DUE)
    await holder.tap('Update Now')
    await holder.tap(/^I Agree to/)
    await holder.tap('Start Update')
    await holder.see('Address Information')
    // The build has no key for Google's maps.
    if (os === 'android') await holder.seeNo('Choose location')
    else await holder.see('Choose location')
    await expect
      .poll(() => holder.read('Set street location on the map'))
      .toContain('Rainbow Street')
    await holder.type('Building number', '12')
    await holder.type('Apartment number', '3')
    await holder.tap('Next')
    await holder.tap(/^Document 1/)
    await holder.tap('Upload Document')
    await holder.see(/slip.pdf/)
    expect(storage.files.size).toBe(1)
    await holder.tap('Next')
    await holder.tap(/declare/)
    await holder.tap('Done')
    await holder.see('Success')
    await holder.tap('Done')
    await expect.poll(() => storage.files.size).toBe(0)
  },
)
