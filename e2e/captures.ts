import type { Page } from '@playwright/test'
import { zoneOf } from '../sandbox/identityCards'
import type { Person } from '../sandbox/people'
import type { PhoneSettings } from '../src/platform/simulatedPhone/types'
import { expect } from './road'

export const see = (page: Page, capture: PhoneSettings['capture']) =>
  page.evaluate((seen) => void (phone.capture = seen), capture)

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

/** Goes on to the camera, and holds both sides of somebody's card before it. */
export async function scanCard(page: Page, person: Person) {
  await see(page, { text: `Name: ${person.name.english}\n${person.nationalId}` })
  await press(page, 'Next')
  await press(page, 'Confirm')
  await expect(page.getByText('Back of your National ID')).toBeVisible()
  await see(page, { text: `31/12/2030 Expiry Date\n${zoneOf(person).join('\n')}` })
  await press(page, 'Confirm')
}

/** Goes on to the camera, does what is asked there, and records the video. */
export async function showFace(page: Page) {
  await see(page, { faces: [{}] })
  await press(page, 'Next')
  for (const [prompt, face] of [
    ['Move Your Face To Right', { yawAngle: 20 }],
    ['Move Your Face To Left', { yawAngle: -20 }],
    ['Blink Your Eyes', { leftEyeOpenProbability: 0.1 }],
    ['Please Smile', { smilingProbability: 0.9 }],
  ] as const) {
    await expect(page.getByText(prompt)).toBeVisible()
    await see(page, { faces: [face] })
  }
  await press(page, 'Confirm')
  await press(page, 'Start video')
}
