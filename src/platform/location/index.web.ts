import { simulatedPhone } from '../simulatedPhone'
import type { Location, Position } from './types'

const positionOfBrowser = () =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      { enableHighAccuracy: true, timeout: 15_000, maximumAge: 60_000 },
    ),
  )

export const location: Location = {
  async current() {
    const { permissions, position } = simulatedPhone ?? {}
    if (!position || !permissions?.location) return positionOfBrowser()
    if (permissions.location !== 'granted') throw new Error('The position was refused')
    // The permission is simulated: the browser itself may still refuse.
    return positionOfBrowser().catch(() => position)
  },
}
