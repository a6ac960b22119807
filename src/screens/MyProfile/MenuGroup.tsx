import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionTitle } from '../../shared/components/content/SectionTitle'
import { ink, space } from '../../shared/theme'

/** Group of menu rows with separators, and a heading if the menu has several groups. */
export const MenuGroup = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.group}>
    {!!title && <SectionTitle title={title} />}
    {Children.toArray(children).map((row, index) => (
      <View key={index} style={[styles.row, index > 0 && styles.line]}>
        {row}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  group: { marginBottom: space.xl },
  row: { marginHorizontal: space.xl },
  line: { borderTopWidth: 1, borderTopColor: ink.hairline },
})
