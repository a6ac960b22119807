import { see } from './captures'
import { expect, road } from './road'

const front = 'Name: Lina Haddad\n9851012345'
const back = `01/01/2030 Expiry Date
IDJORABC12345<09851012345<<<<<
8504121F3001019JOR<<<<<<<<<<<4
HADDAD<<LINA<<<<<<<<<<<<<<<<<<`

road('both sides of a card are read and confirmed', async ({ open }) => {
  const page = await open('en', { path: '/?kit=Captures', phone: { capture: { text: back } } })
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await press('CardScan: nationalIdCard')
  // The text of the other side is ignored.
  await expect(page.getByText('Front of your National ID')).toBeVisible()
  await see(page, { text: front })
  await press('Retake')
  await press('Confirm')
  await expect(page.getByText('Back of your National ID')).toBeVisible()
  await see(page, { text: back })
  await press('Confirm')
  await expect(page.getByText('"CardIdNumber": "ABC12345"')).toBeVisible()
})

road('a liveness check starts again after the face was lost', async ({ open }) => {
  const page = await open('ar', { path: '/?kit=Captures', phone: { capture: { faces: [] } } })
  await page.getByRole('button', { name: 'LivenessCheck: liveness', exact: true }).click()
  await expect(page.getByRole('alert').getByText('لا يظهر أي وجه')).toBeVisible()
  const steps = [
    ['حرّك وجهك إلى اليمين', { yawAngle: 20 }],
    ['حرّك وجهك إلى اليسار', { yawAngle: -20 }],
    ['ارمش بعينيك', { leftEyeOpenProbability: 0.1 }],
    ['ابتسم من فضلك', { smilingProbability: 0.9 }],
  ] as const
  for (const [prompt, face] of [steps[0], steps[1], ['ارمش بعينيك', null] as const, ...steps]) {
    await expect(page.getByText(prompt)).toBeVisible()
    await see(page, { faces: face ? [face] : [] })
  }
  await page.getByRole('button', { name: 'تأكيد' }).click()
  await expect(page.getByText('"uri"')).toBeVisible()
})

road(
  'a video that was left while recording is dropped, and the next one has its full length',
  async ({ open }) => {
    const page = await open('en', { path: '/?kit=Captures', phone: { capture: { text: 'A' } } })
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
    for (const end of ['left', 'whole']) {
      await press('SelfieVideo: face')
      await press('Start video')
      await expect(page.getByRole('button', { name: 'Recording' })).toBeVisible()
      if (end === 'left') await press('Back')
    }
    await expect(page.getByText('"uri"')).toBeVisible()
  },
)

road('a camera that is refused can be allowed later', async ({ open }) => {
  const phone = {
    capture: { trouble: 'refused' as const },
    permissions: { camera: 'denied' as const },
  }
  const page = await open('en', { path: '/?kit=Captures', phone })
  await page.getByRole('button', { name: 'DocumentPhotos' }).click()
  await expect(page.getByText('We need to access the camera')).toBeVisible()
  await page.evaluate(() => Object.assign(phone, { capture: {}, permissions: {} }))
  await page.getByRole('button', { name: 'Retry' }).click()
  await page.getByRole('button', { name: 'Take a photo' }).click()
  await expect(page.getByText('Does this look good?')).toBeVisible()
})
