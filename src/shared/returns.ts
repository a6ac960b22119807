import { listeners } from '../utils/listeners'

/**
 * Fires when the holder has come back to the client, or the phone to the network, and when a push message arrives.
 * What the pages show may have changed meanwhile.
 */
export const returns = listeners<void>()

/** Fires when the client is in use again after an absence that brings the lock, also if nobody is signed in. */
export const longAbsences = listeners<void>()
