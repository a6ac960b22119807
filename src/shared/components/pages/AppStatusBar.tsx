import { View } from 'react-native'
import { useSafeAreaInsets } from '../../../platform/safeArea'

/** A strip under the phone's status bar, which is transparent. */
export const AppStatusBar = ({ backgroundColor }: { backgroundColor: string }) => (
  <View style={{ height: useSafeAreaInsets().top, backgroundColor }} />
)
