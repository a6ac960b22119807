import { settings } from '../../settings'
import { device } from '../device'

export async function storePage() {
  if (device.os === 'ios') return settings.AppStorePage
  return (await device.hasGoogleServices()) ? settings.PlayStorePage : settings.AppGalleryPage
}
