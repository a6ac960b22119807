import { Platform, View, type ViewProps } from 'react-native'
import { useLanguage } from '../../../i18n'

/**
 * Gives its children the direction of the language. It is used at the app's root, in every pop-up, which
 * is rendered outside of the root, and in each page of a pager, whose row has its own direction. Nothing
 * else sets a direction.
 */
export function Directed({ style, ...props }: ViewProps) {
  const direction = useLanguage() === 'ar' ? 'rtl' : 'ltr'
  // In the browser, start and end follow the `dir` attribute, not the style.
  const attribute = Platform.OS === 'web' ? { dir: direction } : undefined
  return <View {...props} {...attribute} style={[{ direction }, style]} />
}
