import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import type { ScreenProps } from '../../navigation/routes'
import { GetPublicToken } from '../../services/core/tokens'
import { storePublicAddress } from '../../services/publicAddress'
import { holderNow } from '../../store/store'
import { untilConnected } from '../../utils/connection'
import { pause } from '../../utils/pause'
import { findStart } from '../SplashScreen/findStart'

/** Start screen that makes every update mandatory. No other screen opens it. */
export default function OnBoard({ navigation }: ScreenProps<'OnBoard'>) {
  const start = useEffectEvent(async () => {
    const user = holderNow()
    storePublicAddress().catch(() => {})
    await untilConnected()
    await pause(500)
    const route = await findStart({
      user,
      mustUpdate: 'isNeedUpdate',
      getToken: GetPublicToken,
    })
    navigation.navigate(...route)
  })
  useEffect(() => void start(), [])
  return <View style={{ flex: 1, backgroundColor: '#2C5AA7' }} />
}
