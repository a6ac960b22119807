import { links } from '../platform/links'

const none = async (): Promise<string | null> => null

/** The deep link that opened the client, until a later one arrives. */
let pending = none

/** Keeps each deep link that arrives, since only a signed-in holder can follow it. */
export function keepPendingLink() {
  // Read each time the client is drawn: Android may have closed only its window, not the script.
  pending = links.initial
  return links.onLink((link) => (pending = async () => link))
}

/** Gives the link that nobody has followed yet, once. */
export function takePendingLink() {
  const link = pending()
  pending = none
  return link
}
