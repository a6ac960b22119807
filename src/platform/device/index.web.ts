import { expo } from '../../../app.json'
import { newId } from '../newId'
import { otherPages } from '../otherPages'
import { plainStore } from '../plainStore'
import { simulatedPhone } from '../simulatedPhone'
import type { Device } from './types'

// The first match counts, since user agents also contain the names of related browsers.
const browsers = { Edg: 'Edge', OPR: 'Opera', 'Firefox|FxiOS': 'Firefox', 'Chrome|CriOS': 'Chrome' }
const systems = { Android: 'Android', 'iPhone|iPad': 'iOS', Windows: 'Windows', 'Mac OS': 'macOS' }

const nameIn = (names: Record<string, string>, otherwise: string) =>
  Object.entries(names).find(([mark]) => new RegExp(mark).test(navigator.userAgent))?.[1] ??
  otherwise

const model = `${nameIn(browsers, 'Safari')} on ${nameIn(systems, 'Linux')}`

const findId = () =>
  otherPages.inTurn('deviceId', async () => {
    const stored = await plainStore.get('deviceId')
    if (stored) return stored
    const made = newId()
    await plainStore.set('deviceId', made)
    return made
  })
// Started early: it waits for the lock between pages, and the first request to the server waits for it.
let id = typeof document === 'undefined' ? undefined : findId()

export const device: Device = {
  get os() {
    return simulatedPhone?.os ?? 'android'
  },
  get osName() {
    return this.os === 'ios' ? 'iOS' : 'Android'
  },
  osVersion: /(?:Android|Windows NT|OS(?: X)?) ([\d._]+)/.exec(navigator.userAgent)?.[1] ?? '',
  model,
  fullModel: model,
  ownName: model,
  appVersion: expo.version,
  isFromStore: !!simulatedPhone,
  buildNumber: '1',
  id: () => (id ??= findId()),
  locale: () => navigator.language,
  hasGoogleServices: async () => true,
}
