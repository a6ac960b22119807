import { settings } from '../../settings'
import { links, type Target } from './serviceTable'

const SCHEME = 'zivozezov://'

/** Screen that a deep link opens. Undefined for foreign links and unknown paths. */
export function targetOfLink(link: string, host = settings.ProductWebHost): Target | undefined {
  // Check the start only: a foreign URL may contain one of our links as a parameter.
  const prefix = [SCHEME, host && `https://${host}/`].find((own) => own && link.startsWith(own))
  if (!prefix) return
  return links.get(link.slice(prefix.length).split('?')[0]!)
}
