import { drawDocument } from '../sandbox/identityCards'
import { peopleOf } from '../sandbox/people'
import { holdBeforeCamera, standBeforeCamera } from './fakeCamera'
import { expect, road } from './road'

// What reads the frames is loaded first, and takes its time on a busy machine.
const patience = { timeout: 60_000 }

road('a card is read and a person recognised by what a camera films', async ({ open, sandbox }) => {
  road.slow()
  const page = await open('en', { path: '/?kit=Captures' })
  const press = async (name: string) => {
    const button = page.getByRole('button', { name, exact: true })
    await expect(button).toBeVisible(patience)
    await button.click()
  }
  const person = peopleOf(await sandbox.state())[0]!

  await holdBeforeCamera(page, drawDocument(person, 'front'))
  await press('CardScan: nationalIdCard')
  await press('Confirm')
  await holdBeforeCamera(page, drawDocument(person, 'back'))
  await press('Confirm')
  await expect(page.getByText('"CardIdNumber": "RWD41207"')).toBeVisible()
  await expect(page.getByText('"NationalNumber": "9962041235"')).toBeVisible()

  await standBeforeCamera(page, person)
  await press('LivenessCheck: liveness')
  const steps = [
    ['Move Your Face To Right', { turned: 30 }],
    ['Move Your Face To Left', { turned: -30 }],
    ['Blink Your Eyes', { eyes: 'closed' }],
    ['Please Smile', { isSmiling: true }],
  ] as const
  for (const [prompt, look] of steps) {
    await expect(page.getByText(prompt)).toBeVisible(patience)
    await standBeforeCamera(page, person, look)
  }
  await press('Confirm')

  await press('SelfieVideo: face')
  await press('Start video')
  // The page closes when it has a video, and says that there is none otherwise.
  await expect(page.getByRole('button', { name: 'Recording' })).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden(patience)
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
