import { StatusBar, View, type StatusBarProps } from 'react-native'
import { useSafeAreaInsets } from '../../../platform/safeArea'

type Props = StatusBarProps & { backgroundColor: string }

/** A strip under the phone's status bar, which is transparent. */
export const AppStatusBar = ({ backgroundColor, ...bar }: Props) => (
  <View style={{ height: useSafeAreaInsets().top, backgroundColor }}>
    <StatusBar barStyle="dark-content" {...bar} />
  </View>
)
