import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { space } from '../../theme'

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode }

/** Fixed below a scrolling page, above the phone's navigation bar. */
export function Footer({ style, children }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.footer, { paddingBottom: Math.max(bottom + space.s, space.l) }, style]}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: { gap: space.m, paddingTop: space.l, paddingHorizontal: space.xl },
})
