import { unknown, type Answer } from './answer'
import { TransportFailure } from './httpClient'
import { Unreadable } from './read'

/**
 * Turns transport failures and unreadable replies into `unknown`. Any other error is a bug in the
 * client and is rethrown.
 */
export async function answerOf<Data>(call: () => Promise<Answer<Data>>): Promise<Answer<Data>> {
  try {
    return await call()
  } catch (error) {
    if (error instanceof TransportFailure || error instanceof Unreadable) return unknown
    throw error
  }
}
