import { simulatedPhone } from '../simulatedPhone'
import type { PermissionAnswer, PermissionName, Permissions } from './types'

async function openMedia(kind: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(kind)
  stream.getTracks().forEach((track) => track.stop())
}

/** What browsers guard, by the name they have for it, with the way to make them ask. */
const guarded = {
  camera: ['camera', () => openMedia({ video: true })],
  microphone: ['microphone', () => openMedia({ audio: true })],
  location: [
    'geolocation',
    () => new Promise((done, failed) => navigator.geolocation.getCurrentPosition(done, failed)),
  ],
  notifications: ['notifications', () => Notification.requestPermission()],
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
    // Not every browser tells before it is asked.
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
      const result = await guarded[name][1]()
      if (name !== 'notifications' || result === 'granted') return 'granted'
    } catch (failure) {
      // A device that isn't there was not refused.
      if (failure instanceof DOMException && failure.name === 'NotFoundError') return 'granted'
    }
    return check(name)
  },
  /** The browser's own controls stand beside the address; no page can open them. */
  openSettings: async () => false,
}
