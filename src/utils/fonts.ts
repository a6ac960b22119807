import { Platform } from 'react-native'
import { isRTL } from '../i18n'
import { device } from '../platform/device'

// Called on every render, so that texts follow a change of language. Android names a font after its
// file and iOS after the name inside the file. In the browser the page defines one font family for
// the letters of both languages.
const fontOf = (weight: 'Regular' | 'Bold', isArabic = isRTL()) => {
  if (Platform.OS === 'web') return `Rudaza-${weight}, sans-serif`
  if (isArabic) return `Almarai-${weight}`
  return `${device.os === 'android' ? 'NunitoSans_7pt' : 'NunitoSans7pt'}-${weight}`
}

export const GetRegularFont = () => fontOf('Regular')
export const GetBoldFont = () => fontOf('Bold')
/**
 * For card numbers and names, which stay Latin in Arabic: the spaces of the Arabic font are too
 * narrow for them.
 */
export const GetCardFont = () => fontOf('Regular', false)
