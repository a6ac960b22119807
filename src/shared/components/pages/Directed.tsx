import { Platform, View, type ViewProps } from 'react-native'
import { useLanguage } from '../../../i18n'

/**
 * Gives what it holds the direction of the language. The app's root view is one, and every pop-up,
 * which lies outside of it, has its own, and so has each page of a pager, whose row runs its own way.
 * Nothing else sets a direction.
 */
export function Directed({ style, ...props }: ViewProps) {
  const direction = useLanguage() === 'ar' ? 'rtl' : 'ltr'
  // The browser's layer takes start and end from the attribute, not from the style.
  const attribute = Platform.OS === 'web' ? { dir: direction } : undefined
  return <View {...props} {...attribute} style={[{ direction }, style]} />
}
