import { device } from '../device'
import { signals } from '../signals'
import { storePage } from './storePage'
import type { Links } from './types'

/** Addresses come from the server too: none of them may run as a script or replace the client. */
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
