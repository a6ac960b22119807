import { inTurn } from '../../utils/inTurn'
import type { OtherPages } from './types'

const open = (name: string) =>
  typeof document === 'undefined' ? undefined : new BroadcastChannel(name)
const holders = open('holder')
const languages = open('language')
// Missing on pages served over plain http. Those need no lock: they have no shared secure store either.
const locks = typeof navigator === 'undefined' ? undefined : navigator.locks

export const otherPages: OtherPages = {
  tellHolder: (walletID) => holders?.postMessage(walletID),
  onHolder: (listener) => holders?.addEventListener('message', ({ data }) => listener(data)),
  tellLanguage: (language) => languages?.postMessage(language),
  onLanguage: (listener) => languages?.addEventListener('message', ({ data }) => listener(data)),
  inTurn: (name, work) => (locks ? locks.request(name, work) : inTurn(name, work)),
}
