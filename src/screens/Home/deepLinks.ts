import { settings } from '../../settings'
import { links, type Target } from './serviceTable'

const SCHEME = 'zivozezov://'

/** What a link from outside opens; nothing for links of others and for places we don't know. */
export function targetOfLink(link: string, host = settings.ProductWebHost): Target | undefined {
  // Only the beginning says whose link it is: a page of somebody else may carry ours inside.
  const prefix = [SCHEME, host && `https://${host}/`].find((own) => own && link.startsWith(own))
  if (!prefix) return
  return links.get(link.slice(prefix.length).split('?')[0]!)
}
