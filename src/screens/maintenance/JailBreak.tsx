import { View } from 'react-native'
import { IntegrityNotice } from '../../navigation/IntegrityAlert'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { space } from '../../shared/theme'

/** The notice of the safety checks as a page of its own. */
export default function JailBreak() {
  return (
    <BaseScreen>
      <View style={{ flex: 1, justifyContent: 'center', padding: space.xxl }}>
        <IntegrityNotice />
      </View>
    </BaseScreen>
  )
}
