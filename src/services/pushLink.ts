import { push } from '../platform/push'
import { inTurn } from '../utils/inTurn'
import { UpdateUserPlayerId } from './accountUpdateServices'
import { linkedWallet } from './core/deviceStorage'
import { shownWalletID } from './core/shownWalletID'

/** Unlinks the wallet that was linked last. Returns false without an answer: its messages may still come. */
async function unlink() {
  const userName = await linkedWallet.get()
  if (!userName) return true
  if ((await UpdateUserPlayerId({ userName })).outcome === 'unknown') return false
  await linkedWallet.set('')
  return true
}

/** Ends the push messages of a holder who signs out. Without an answer, `linkPush` tries again. */
export const unlinkPush = () =>
  inTurn('pushLink', async () => {
    await push.unsubscribe()
    await unlink()
  })

/**
 * Has this phone receive the push messages of the wallet that is signed in, and of no other. Called at each
 * start and sign-in, since notifications may have been allowed in the phone's settings meanwhile.
 */
export const linkPush = () =>
  inTurn('pushLink', async () => {
    const walletID = shownWalletID() ?? ''
    if ((await linkedWallet.get()) !== walletID && !(await unlink())) return
    const playerID = walletID && (await push.subscribe())
    // Browsers have no push service, and must not unlink the holder's phone.
    if (!playerID) return
    await linkedWallet.set(walletID)
    await UpdateUserPlayerId({ userName: walletID, playerID })
  })
