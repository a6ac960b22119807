import { Pressable, StyleSheet } from 'react-native'
import { Moving } from './Moving'

const UNSEEN = { opacity: 0 }

/** The dimmed screen behind a pop-up. Keyboards and readers close the pop-up by its own controls. */
export const Backdrop = ({ visible, onPress }: { visible: boolean; onPress?: () => void }) => (
  <Moving at={visible ? {} : UNSEEN} from={UNSEEN} duration={200} style={StyleSheet.absoluteFill}>
    <Pressable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      onPress={onPress}
      style={{ flex: 1, backgroundColor: 'rgba(8, 30, 66, 0.4)' }}
    />
  </Moving>
)
