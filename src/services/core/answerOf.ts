import { unknown, type Answer } from './answer'
import { TransportFailure } from './httpClient'
import { Unreadable } from './read'

/** Lost calls and unreadable replies are one outcome; a fault of the client's own stays a fault. */
export async function answerOf<Data>(call: () => Promise<Answer<Data>>): Promise<Answer<Data>> {
  try {
    return await call()
  } catch (error) {
    if (error instanceof TransportFailure || error instanceof Unreadable) return unknown
    throw error
  }
}
