import { simulatedPhone } from '../simulatedPhone'
import type { PermissionAnswer, PermissionName, Permissions } from './types'

async function openMedia(kind: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(kind)
  stream.getTracks().forEach((track) => track.stop())
}

/**
 * The permissions that the client needs in browsers: their name in the Permissions API, and a call that prompts for
 * them. Notifications are not among them, since no push service sends any to browsers.
 */
const guarded = {
  camera: ['camera', () => openMedia({ video: true })],
  microphone: ['microphone', () => openMedia({ audio: true })],
  location: [
    'geolocation',
    () => new Promise((done, failed) => navigator.geolocation.getCurrentPosition(done, failed)),
  ],
} satisfies Partial<Record<PermissionName, [string, () => Promise<unknown>]>>

const isGuarded = (name: PermissionName): name is keyof typeof guarded => name in guarded

const answers = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const

async function check(name: PermissionName): Promise<PermissionAnswer> {
  const simulated = simulatedPhone?.permissions?.[name]
  if (simulated) return simulated
  if (!isGuarded(name)) return 'granted'
  try {
    const status = await navigator.permissions.query({ name: guarded[name][0] as 'camera' })
    return answers[status.state]
  } catch {
    // Some browsers can't be queried for every permission. Requesting it tells.
    return 'denied'
  }
}

export const permissions: Permissions = {
  check,
  async request(name) {
    const answer = await check(name)
    if (answer === 'granted' || simulatedPhone?.permissions?.[name] || !isGuarded(name))
      return answer
    try {
      await guarded[name][1]()
      return 'granted'
    } catch (failure) {
      // The computer has no camera or microphone: the permission itself was not refused.
      if (failure instanceof DOMException && failure.name === 'NotFoundError') return 'granted'
    }
    return check(name)
  },
  /** No page can open the browser's permission settings. */
  openSettings: async () => false,
}
