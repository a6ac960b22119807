import { pause } from '../../utils/pause'
import { pressBack } from '../app/backHandlers'
import { signals } from '../signals'
import type { Phone, PhoneSettings } from './types'

const stored = (): Partial<PhoneSettings> => {
  try {
    return JSON.parse(sessionStorage.getItem('phone') ?? '{}')
  } catch {
    return {}
  }
}
const osOfAddress = new URLSearchParams(location.search).get('os') === 'ios' ? 'ios' : 'android'

async function leaveFor(ms: number) {
  signals.state.tell('background')
  await pause(ms)
  signals.state.tell('active')
}
let absence = Promise.resolve()

export const phone: Phone = {
  os: osOfAddress,
  contacts: [
    { name: 'Lina Haddad', numbers: ['+962 79 123 4501'] },
    { name: 'Omar Khatib', numbers: ['0781234502', '06 552 3102'] },
    { name: 'سارة العبدالله', numbers: ['0771234503'] },
    { name: 'يوسف الزعبي', numbers: ['00962791234504'] },
    { name: 'Rania Masri', numbers: ['079 123 4505'] },
    { name: 'Sami Nasser', numbers: ['+1 202 555 0147'] },
  ],
  permissions: {},
  position: { latitude: 31.9539, longitude: 35.9106 },
  ...stored(),
  // A test may have set `phone` before this script ran.
  ...(globalThis.phone as Partial<Phone> | undefined),
  back: () => void pressBack(),
  background: (ms) => (absence = absence.then(() => leaveFor(ms))),
  open: signals.link.tell,
  push: signals.message.tell,
  navigate() {
    throw new Error('The client has no screens yet')
  },
}

Object.defineProperty(globalThis, 'phone', {
  configurable: true,
  get: () => phone,
  set: (settings: Partial<Phone>) => Object.assign(phone, settings),
})

// The client restarts by reloading the page, and a phone keeps its contacts and settings through a restart.
addEventListener('pagehide', () => {
  const os = phone.os === osOfAddress ? undefined : phone.os
  sessionStorage.setItem('phone', JSON.stringify({ ...phone, os }))
})
