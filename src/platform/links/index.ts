import { Linking } from 'react-native'
import { device } from '../device'
import { storePage } from './storePage'
import type { Links } from './types'

const open = async (url: string) => void (await Linking.openURL(url))

export const links: Links = {
  initial: async () => (await Linking.getInitialURL()) ?? null,
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  absolute: (url) => url,
  open,
  dial: (number) => open(`tel:${number}`),
  openStorePage: async () => open(await storePage()),
  directions: ({ latitude, longitude }) =>
    device.os === 'ios'
      ? open(`maps://app?daddr=${latitude},${longitude}`)
      : open(`google.navigation:q=${latitude}+${longitude}`).catch(() =>
          // Phones without Google Maps open another map app.
          open(`geo:${latitude},${longitude}?q=${latitude},${longitude}`),
        ),
}
