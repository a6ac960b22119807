import { StyleSheet, View } from 'react-native'
import { ink, space } from '../../theme'
import { AppText } from '../content/AppText'
import { ForwardIcon } from '../content/Icon'

/** The price and a note about it, at the end of a row. */
export const RowEnd = ({ value, text }: { value: string; text?: string }) => (
  <View style={styles.end}>
    <View style={styles.texts}>
      <AppText bold color={ink.strong}>
        {value}
      </AppText>
      {!!text && (
        <AppText size="note" color={ink.soft}>
          {text}
        </AppText>
      )}
    </View>
    <ForwardIcon />
  </View>
)

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  texts: { alignItems: 'flex-end' },
})
