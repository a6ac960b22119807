import type { Page } from '@playwright/test'
import { see } from './captures'
import { showFace } from './classicFace'
import { onPhones } from './everywhere'
import { expect, road } from './road'
import type { Sandbox } from './sandbox'
import { enterCode, home, signIn } from './signIn'

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click()

async function photograph(page: Page, side: string) {
  await press(page, `Take a Photo: ${side}`)
  await press(page, 'Take a photo')
}

/** The video takes six seconds, and more on a busy machine. */
const sent = { timeout: 45_000 }

const update = async (sandbox: Sandbox) =>
  (await sandbox.requests('VQUpdateBasicWallImages')).at(-1)!.params as Record<string, string>

road('a rejected holder sends new photos of the card and the face', async ({ open, sandbox }) => {
  const page = await open('en', { phone: { capture: { faces: [{}] } } })
  await signIn(page, sandbox, '0790000024')
  await photograph(page, 'Document Front Side')
  await photograph(page, 'Document Back Side')
  await press(page, 'Continue')
  await sandbox.rule({
    name: 'VQUpdateBasicWallImages',
    reply: { Response: 0, Msg: 'The front is blurred' },
  })
  await showFace(page)
  await expect(page.getByText('The front is blurred')).toBeVisible(sent)
  // With the same photos the face must be at fault. With a new photo the video is kept.
  await press(page, 'Retake')
  await press(page, 'Continue')
  await expect(page.getByRole('button', { name: 'Get Started' })).toBeVisible()
  await press(page, 'Back')
  await page.getByRole('link', { name: 'Retake' }).first().click()
  await photograph(page, 'Document Front Side')
  await press(page, 'Continue')
  await expect(page.getByText('Your request is pending')).toBeVisible(sent)
  expect(await update(sandbox)).toMatchObject({
    COIMAGEPATH: expect.stringContaining('_selfieVideo'),
    IDIMAGEPATH: expect.stringContaining('_frontIdImage'),
    IDIMAGEBKPATH: expect.stringContaining('_backIdImage'),
    OTHERDOCIMGFRNTPATH: '',
  })
  await press(page, 'Next')
  await expect(home(page)).toBeVisible()
})

onPhones('photos of a document and a face are sent', async ({ start, sandbox }) => {
  const holder = await start({ phone: { capture: { faces: [{}] } } })
  await signIn(holder, sandbox, '0790000024')
  for (const side of ['Front', 'Back']) {
    await holder.tap(`Take a Photo: Document ${side} Side`)
    await holder.tap('Take a photo')
  }
  await holder.tap('Continue')
  await showFace(holder)
  await holder.see(/^Your request is pending/)
})

road('another photo is sent again when its answer was lost', async ({ open, sandbox }) => {
  const page = await open('en', { phone: { capture: {} }, expected: [/ERR_EMPTY_RESPONSE/] })
  await signIn(page, sandbox, '0790000025')
  await sandbox.rule({ name: 'VQUpdateBasicWallImages', drop: 'before' })
  await photograph(page, 'Document Front Side')
  await press(page, 'Continue')
  await press(page, 'Send again')
  await expect(page.getByText('Your request is pending')).toBeVisible(sent)
  expect((await update(sandbox)).OTHERDOCIMGBKPATH).toContain('_addDocFrontImg')
})

road('a holder with wrong data is sent to a shop', async ({ open, sandbox }) => {
  const page = await open()
  await signIn(page, sandbox, '0790000021')
  await expect(page.getByText('please refer to any of our shops')).toBeVisible()
  await press(page, 'Done')
  await expect(page.getByLabel('Wallet ID')).toBeVisible()
})

const front = 'Name: Rana Sami Khalil Odeh\n9962041235'
const back = `05/03/${new Date().getFullYear() + 5} Expiry Date
IDJORRWD41207<29962041235<<<<<
9604128F${(new Date().getFullYear() + 5) % 100}03051JOR<<<<<<<<<<<6
ODEH<<RANA<SAMI<KHALIL<<<<<<<<`

async function choose(page: Page, field: string, option: string) {
  await press(page, field)
  await page.getByRole('button', { name: option, exact: true }).click()
}

road(
  'a holder who leaves the correction can register another number',
  async ({ open, sandbox }) => {
    const page = await open('en', {
      phone: {
        capture: { text: back, faces: [{}] },
        permissions: { location: 'granted' },
        position: { latitude: 32.5384, longitude: 35.8519 },
      },
      // The frame with the terms blocks scripts, including those of the accessibility check.
      expected: [/Blocked script execution in 'about:srcdoc'/],
    })
    await signIn(page, sandbox, '0790000023')
    await press(page, 'Back')
    await press(page, 'Cancel')
    await press(page, 'Back')
    await press(page, 'Leave')

    const number = '0791234500'
    await page.getByLabel('Wallet ID').fill(number)
    await press(page, 'Continue')
    await enterCode(page, sandbox, number)
    await press(page, 'Accept')
    await page.getByText('Jordan', { exact: true }).click()
    await page.getByText('National ID', { exact: true }).click()
    await press(page, 'Got It !')
    await see(page, { text: front, faces: [{}] })
    await press(page, 'Got It !')

    await expect(page.getByLabel('First Name (English)')).toHaveValue('Rana')
    await press(page, 'Next')
    await showFace(page)

    await expect(page.getByRole('heading', { name: 'Additional information' })).toBeVisible(sent)
    await choose(page, 'Place of Birth (country)', 'Jordan')
    await choose(page, 'Place of Residency', 'Jordan')
    await choose(page, 'Permanent address( City )', 'Irbid')
    await press(page, 'Fill in the street where I am')
    const street = page.getByLabel('Permanent Address(Neighborhood/Street)')
    await expect(street).toHaveValue('University Street')
    await page.getByRole('radio', { name: 'No' }).click()
    await press(page, 'Next')

    await choose(page, 'Nature of Work', 'Retired')
    await page.getByRole('radio', { name: 'Yes' }).click()
    await choose(page, 'Purposes of using', 'Saving')
    await page.getByLabel('Email').fill('rana@example.com')
    await page.getByLabel('Other Tel. number').fill('065551234')
    await page.getByRole('radio', { name: 'English' }).click()
    await press(page, 'Confirm')

    await page.getByLabel('Password', { exact: true }).fill('Rudaza@456')
    await page.getByLabel('Confirm new password').fill('Rudaza@456')
    await press(page, 'Confirm')
    await page.getByRole('checkbox').click()
    await press(page, 'Keep using CliQ')
    await page.getByRole('radio', { name: 'Mobile Type' }).click()
    await press(page, 'Subscribe')
    await press(page, 'Next')
    await enterCode(page, sandbox, number)
    await page.getByRole('textbox', { name: 'Pin Code', exact: true }).fill('1111')
    await page.getByRole('textbox', { name: 'Confirm Pin Code' }).fill('1111')
    await press(page, 'Confirm')
    await expect(page.getByText('Your wallet is open')).toBeVisible(sent)
    await press(page, 'Done')
    await expect(page.getByText(/Good \w+, Rana/)).toBeVisible()
  },
)
