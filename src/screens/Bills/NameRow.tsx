import { StyleSheet } from 'react-native'
import { ListItem } from '../../shared/components/lists/ListItem'
import { ink, space } from '../../shared/theme'

type Props = { title: string; description?: string; onPress: () => void }

/** The row of a biller, a service or a service's option. */
export const NameRow = (props: Props) => <ListItem {...props} style={styles.row} />

const styles = StyleSheet.create({
  row: {
    marginHorizontal: space.xl,
    borderBottomWidth: 1,
    borderBottomColor: ink.hairline,
  },
})
