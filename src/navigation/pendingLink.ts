import { links } from '../platform/links'

const none = async () => null

/** The deep link that started the client, until a later one arrives. */
let pending: () => Promise<string | null> = links.initial

/** Keeps each deep link that arrives, since only a signed-in holder can follow it. */
export const keepPendingLink = () => links.onLink((link) => (pending = async () => link))

/** Gives the link that nobody has followed yet, once. */
export function takePendingLink() {
  const link = pending()
  pending = none
  return link
}
