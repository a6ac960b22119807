import { drawDocument } from '../sandbox/identityCards'
import { peopleOf } from '../sandbox/people'
import { showPictureToCamera, showPersonToCamera } from './fakeCamera'
import { expect, road } from './road'

// The readers of the frames load first, which takes long on a busy machine.
const patience = { timeout: 60_000 }

road('a card and a face are read from a camera’s frames', async ({ open, sandbox }) => {
  road.slow()
  const page = await open('en', { path: '/?kit=Captures' })
  const press = async (name: string) => {
    const button = page.getByRole('button', { name, exact: true })
    await expect(button).toBeVisible(patience)
    await button.click()
  }
  const person = peopleOf(await sandbox.state())[0]!

  await showPictureToCamera(page, drawDocument(person, 'front'))
  await press('CardScan: nationalIdCard')
  await press('Confirm')
  await showPictureToCamera(page, drawDocument(person, 'back'))
  await press('Confirm')
  await expect(page.getByText('"CardIdNumber": "RWD41207"')).toBeVisible()
  await expect(page.getByText('"NationalNumber": "9962041235"')).toBeVisible()

  await showPersonToCamera(page, person)
  await press('LivenessCheck: liveness')
  const steps = [
    ['Move Your Face To Right', { turned: 30 }],
    ['Move Your Face To Left', { turned: -30 }],
    ['Blink Your Eyes', { eyes: 'closed' }],
    ['Please Smile', { isSmiling: true }],
  ] as const
  for (const [prompt, look] of steps) {
    await expect(page.getByText(prompt)).toBeVisible(patience)
    await showPersonToCamera(page, person, look)
  }
  await press('Confirm')

  await press('SelfieVideo: face')
  await press('Start video')
  // The page closes after recording a video, and shows a message if that fails.
  await expect(page.getByRole('button', { name: 'Recording' })).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden(patience)
})

road('the portrait on a card is found in its place', async ({ open, sandbox }) => {
  const page = await open()
  const card = drawDocument(peopleOf(await sandbox.state())[0]!, 'front')
  const [left, top, width, height] = await page.evaluate(
    async (address) => {
      const image = new Image()
      image.src = address
      await image.decode()
      const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 403 })
      const context = canvas.getContext('2d')!
      context.drawImage(image, 0, 0, canvas.width, canvas.height)
      const reader = new Worker('/faceReader.js')
      reader.postMessage(context.getImageData(0, 0, canvas.width, canvas.height))
      return new Promise<number[]>((resolve) => {
        reader.onmessage = ({ data }) => resolve(data.faces[0].box)
      })
    },
    `data:image/svg+xml;base64,${Buffer.from(card).toString('base64')}`,
  )
  const distance = Math.hypot(left! + width! / 2 - 112, top! + height! / 2 - 197)
  expect(distance).toBeLessThan(20)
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
