import type { Page } from '@playwright/test'
import { drawDocument } from '../sandbox/identityCards'
import { peopleOf } from '../sandbox/people'
import type { Face } from '../src/platform/pictures/types'
import { holdBeforeCamera, standBeforeCamera } from './fakeCamera'
import { expect, road } from './road'

const facesOn = async (page: Page): Promise<Face[]> =>
  JSON.parse((await page.getByText(/^\[.*\]$/).textContent())!)

road('the camera reads a card and sees what a person does', async ({ open, sandbox }) => {
  const page = await open('en', { path: '/?kit=Cameras' })
  const [person] = peopleOf(await sandbox.state())
  await holdBeforeCamera(page, drawDocument(person!, 'back'))
  await page.getByRole('button', { name: 'text' }).click()
  // The readers are loaded first.
  await expect(page.getByText('IDJORRWD41207<29962041235<<<<<')).toBeVisible({ timeout: 60_000 })
  await holdBeforeCamera(page, drawDocument(person!, 'front'))
  await expect(page.getByText('Name Rana Sami Khalil Odeh')).toBeVisible({ timeout: 30_000 })

  await standBeforeCamera(page, person!)
  await page.getByRole('button', { name: 'faces' }).click()
  const see = (measure: (face: Face) => boolean) =>
    expect.poll(async () => (await facesOn(page)).map(measure), { timeout: 60_000 }).toEqual([true])
  await see(({ yawAngle }) => Math.abs(yawAngle) < 10)
  await standBeforeCamera(page, person!, { turned: 30 })
  await see(({ yawAngle }) => yawAngle > 15)
  await standBeforeCamera(page, person!, { turned: -30 })
  await see(({ yawAngle }) => yawAngle < -15)
  await standBeforeCamera(page, person!, { eyes: 'closed' })
  await see((face) => face.leftEyeOpenProbability < 0.3 && face.rightEyeOpenProbability < 0.3)
  await standBeforeCamera(page, person!, { isSmiling: true })
  await see(({ smilingProbability }) => smilingProbability > 0.7)

  await page.getByRole('button', { name: 'record' }).click()
  await expect(page.getByText(/^video of \d\d+ bytes$/)).toBeVisible()
})

road('a camera that was refused is not one that is missing', async ({ open }) => {
  for (const trouble of ['refused', 'missing'] as const) {
    const page = await open('en', { path: '/?kit=Cameras', phone: { capture: { trouble } } })
    await page.getByRole('button', { name: 'text' }).click()
    await expect(page.getByText(trouble)).toBeVisible()
  }
})

road(
  'a picture is taken with our own camera, and a refused one says where to allow it',
  async ({ open }) => {
    const page = await open('en', { path: '/?kit=CameraParts', phone: { capture: { text: 'A' } } })
    await page.getByRole('button', { name: 'DataWithDocument' }).click()
    await page.getByRole('button', { name: 'Take a Picture' }).click()
    await page.getByRole('button', { name: 'Take a photo' }).click()
    await expect(page.getByText('photo.jpg, image/jpeg')).toBeVisible()

    await page.evaluate(() => (phone.permissions = { camera: 'blocked' }))
    await page.getByRole('button', { name: 'DataWithDocument' }).click()
    await page.getByRole('button', { name: 'Take a Picture' }).click()
    await page.getByRole('dialog').getByRole('button', { name: 'App Settings' }).click()
    await expect(page.getByText(/Your browser keeps this setting/)).toBeVisible()
  },
)
