import { inTurn } from '../../utils/inTurn'
import type { OtherPages } from './types'

function open(name: string) {
  if (typeof document === 'undefined') return undefined
  try {
    return new BroadcastChannel(name)
  } catch {
    // Firefox has none while all cookies are blocked.
    return undefined
  }
}
const holders = open('holder')
const languages = open('language')

/**
 * Pages that are served over plain http have no locks, and browsers that block all cookies refuse them.
 * Neither have a secure store that several pages share, so nothing needs to be locked there.
 */
async function inTurnOfPages<Result>(name: string, work: () => Promise<Result>) {
  let isGranted = false
  const locked = () => {
    isGranted = true
    return work()
  }
  try {
    return await navigator.locks.request(name, locked)
  } catch (failure) {
    if (isGranted) throw failure
    return inTurn(name, work)
  }
}

export const otherPages: OtherPages = {
  tellHolder: (walletID) => holders?.postMessage(walletID),
  onHolder: (listener) => holders?.addEventListener('message', ({ data }) => listener(data)),
  tellLanguage: (language) => languages?.postMessage(language),
  onLanguage: (listener) => languages?.addEventListener('message', ({ data }) => listener(data)),
  inTurn: inTurnOfPages,
}
