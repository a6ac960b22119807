import { View } from 'react-native'
import { IntegrityNotice } from '../../navigation/IntegrityAlert'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { space } from '../../shared/theme'

/** Notice of the integrity checks as a screen. */
export default function JailBreak() {
  return (
    <BaseScreen>
      <View style={{ flex: 1, justifyContent: 'center', padding: space.xxl }}>
        <IntegrityNotice />
      </View>
    </BaseScreen>
  )
}
