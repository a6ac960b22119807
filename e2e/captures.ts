import type { Page } from '@playwright/test'
import { zoneOf } from '../sandbox/identityCards'
import type { Person } from '../sandbox/people'
import type { PhoneSettings } from '../src/platform/simulatedPhone/types'
import { holderOf, type HolderOrPage } from './holder'

/** Sets what the camera sees. */
export const see = (page: Page, capture: PhoneSettings['capture']) =>
  page.evaluate((seen) => void (phone.capture = seen), capture)

/** Opens the camera with "Next", and scans both sides of a person's card. `meanwhile` runs during the first scan. */
export async function scanCard(
  driver: HolderOrPage,
  person: Person,
  meanwhile?: () => Promise<unknown>,
) {
  const holder = holderOf(driver)
  await holder.set({ capture: { text: `Name: ${person.name.english}\n${person.nationalId}` } })
  await holder.tap('Next')
  await meanwhile?.()
  await holder.tap('Confirm')
  await holder.see(/^Back of your National ID/)
  const back = `31/12/2030 Expiry Date\n${zoneOf(person).join('\n')}`
  await holder.set({ capture: { text: back } })
  await holder.tap('Confirm')
}

/** Opens the camera with "Next", follows the instructions of the liveness check, and confirms the selfie. */
export async function takeSelfie(driver: HolderOrPage) {
  const holder = holderOf(driver)
  await holder.set({ capture: { faces: [{}] } })
  await holder.tap('Next')
  for (const [prompt, face] of [
    ['Move Your Face To Right', { yawAngle: 20 }],
    ['Move Your Face To Left', { yawAngle: -20 }],
    ['Blink Your Eyes', { leftEyeOpenProbability: 0.1 }],
    ['Please Smile', { smilingProbability: 0.9 }],
  ] as const) {
    await holder.see(prompt)
    await holder.set({ capture: { faces: [face] } })
  }
  await holder.tap('Confirm')
}

/** Takes a selfie, then records the video. */
export async function showFace(driver: HolderOrPage) {
  await takeSelfie(driver)
  await holderOf(driver).tap('Start video')
}
