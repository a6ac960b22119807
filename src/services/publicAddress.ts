import { settings } from '../settings'
import { secureStorage } from './core/deviceStorage'
import { fetchExternal } from './core/fetchExternal'

type Place = { ip: string; city: string; country_name: string; latitude: number; longitude: number }

/** Requests and events say where they come from. */
export async function keepPublicIP() {
  const { ip } = await fetchExternal<Partial<Place>>(settings.PUBLIC_IP_URL)
  await secureStorage.save('ip', ip)
}

/** The same with the place that the address belongs to. */
export async function keepPublicAddress() {
  const place = await fetchExternal<Partial<Place>>(settings.GEO_IP_URL)
  if (!place.ip) return
  const { ip, city, country_name, latitude, longitude } = place
  await secureStorage.save('ip', ip)
  await secureStorage.save('address', [city, country_name, latitude, longitude].join(' '))
}
