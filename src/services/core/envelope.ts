import { done, refused, type Answer } from './answer'
import type { RestEnvelope } from './httpClient'
import { messageText, Unreadable, type Read } from './read'

/** Unwraps a REST reply, `{ succeeded, msg, data }`. */
export function openEnvelope<Data>(
  body: Partial<RestEnvelope> | null,
  read: Read<Data>,
): Answer<Data> {
  const message = messageText(body?.msg)
  if (body?.succeeded === true) return done(read(body.data), message)
  if (body?.succeeded === false) return refused(message)
  throw new Unreadable('no envelope')
}
