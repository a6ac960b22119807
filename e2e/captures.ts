import type { Page } from '@playwright/test'
import { zoneOf } from '../sandbox/identityCards'
import type { Person } from '../sandbox/people'
import type { PhoneSettings } from '../src/platform/simulatedPhone/types'
import { holderOf, type Who } from './holder'

export const see = (page: Page, capture: PhoneSettings['capture']) =>
  page.evaluate((seen) => void (phone.capture = seen), capture)

/** Goes on to the camera, and holds both sides of somebody's card before it. */
export async function scanCard(who: Who, person: Person) {
  const holder = holderOf(who)
  await holder.set({ capture: { text: `Name: ${person.name.english}\n${person.nationalId}` } })
  await holder.tap('Next')
  await holder.tap('Confirm')
  await holder.see(/^Back of your National ID/)
  const back = `31/12/2030 Expiry Date\n${zoneOf(person).join('\n')}`
  await holder.set({ capture: { text: back } })
  await holder.tap('Confirm')
}

/** Goes on to the camera, does what is asked there, and records the video. */
export async function showFace(who: Who) {
  const holder = holderOf(who)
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
  await holder.tap('Start video')
}
