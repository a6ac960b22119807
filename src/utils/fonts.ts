import { Platform } from 'react-native'
import { isRTL } from '../i18n'
import { device } from '../platform/device'

// Asked for at every drawing, so that texts follow a change of language. Android names a font after
// its file, iOS after the name inside it; in the browser the page mixes the letters of both
// languages under a name of ours.
const fontOf = (weight: 'Regular' | 'Bold', isArabic = isRTL()) => {
  if (Platform.OS === 'web') return `Rudaza-${weight}, sans-serif`
  if (isArabic) return `Almarai-${weight}`
  return `${device.os === 'android' ? 'NunitoSans_7pt' : 'NunitoSans7pt'}-${weight}`
}

export const GetRegularFont = () => fontOf('Regular')
export const GetBoldFont = () => fontOf('Bold')
/** For the numbers and names of cards, which are Latin in Arabic too: blanks are too narrow there. */
export const GetCardFont = () => fontOf('Regular', false)
