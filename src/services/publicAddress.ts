import { settings } from '../settings'
import { secureStorage } from './core/deviceStorage'
import { fetchExternal } from './core/fetchExternal'

type Place = { ip: string; city: string; country_name: string; latitude: number; longitude: number }

/** Stores the public IP address, which requests and analytics events contain. */
export async function storePublicIP() {
  const { ip } = await fetchExternal<Partial<Place>>(settings.PUBLIC_IP_URL)
  await secureStorage.save('ip', ip)
}

/** Stores the public IP address together with its approximate location. */
export async function storePublicAddress() {
  const place = await fetchExternal<Partial<Place>>(settings.GEO_IP_URL)
  if (!place.ip) return
  const { ip, city, country_name, latitude, longitude } = place
  await secureStorage.save('ip', ip)
  await secureStorage.save('address', [city, country_name, latitude, longitude].join(' '))
}
