import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppText } from '../shared/components/content/AppText'
import { ink, space } from '../shared/theme'

/** A component in one of its states, with a caption. */
export const State = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.state}>
    <AppText size="small" color={ink.soft} mb={space.s}>
      {name}
    </AppText>
    {children}
  </View>
)

const styles = StyleSheet.create({ state: { marginBottom: space.xl } })
