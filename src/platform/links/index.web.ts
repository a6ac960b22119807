import { device } from '../device'
import { signals } from '../signals'
import { storePage } from './storePage'
import type { Links } from './types'

/** Some URLs come from the server: they must not run as a script, nor replace the client's page. */
async function open(url: string) {
  const { protocol, href } = new URL(url, location.href)
  if (['tel:', 'mailto:', 'sms:'].includes(protocol)) return location.assign(href)
  const page = /^https?:$/.test(protocol) && window.open(href, '_blank')
  if (!page) throw new Error(`The browser did not open the ${protocol} address`)
  page.opener = null
}

export const links: Links = {
  initial: async () => new URLSearchParams(location.search).get('link'),
  onLink: signals.link.add,
  absolute: (url) => new URL(url, location.href).href,
  open,
  dial: (number) => open(`tel:${number}`),
  openStorePage: async () => open(await storePage()),
  directions: ({ latitude, longitude }) =>
    open(
      device.os === 'ios'
        ? `https://maps.apple.com/?daddr=${latitude},${longitude}`
        : `https://www.google.com/maps/dir/?api=1&destination=${latitude},${longitude}`,
    ),
}
