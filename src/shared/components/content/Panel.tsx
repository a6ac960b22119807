import { StyleSheet, View, type ViewProps } from 'react-native'
import { AppColors } from '../../colors'
import { ink, radius, smooth, space } from '../../theme'

type Props = ViewProps & {
  /** Highlights the panel as important. */
  isUrgent?: boolean
}

/** A white card in the page, with a hairline around it. */
export const Panel = ({ isUrgent, style, ...props }: Props) => (
  <View {...props} style={[styles.panel, isUrgent && styles.urgent, style]} />
)

const styles = StyleSheet.create({
  panel: {
    padding: space.l,
    borderWidth: 1,
    borderColor: ink.hairline,
    backgroundColor: AppColors.white,
    ...smooth(radius.card),
  },
  urgent: { backgroundColor: '#FFF8E6', borderColor: '#F3DFA8' },
})
