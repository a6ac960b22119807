import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { Mark } from '../../assets/svg/Logo'
import type { ScreenProps } from '../../navigation/routes'
import { push } from '../../platform/push'
import { UpdateUserPlayerId } from '../../services/accountUpdateServices'
import { GetPublicToken } from '../../services/core/tokens'
import { keepPublicIP } from '../../services/publicAddress'
import { holderNow } from '../../store/store'
import { untilConnected } from '../../utils/connection'
import { pause } from '../../utils/pause'
import { findStart } from './findStart'
import { MovingGradient } from '../../shared/components/MovingGradient'

async function start() {
  const user = holderNow()
  await untilConnected()
  const token = GetPublicToken()
  keepPublicIP().catch(() => {})
  await pause(1500)

  async function linkPush() {
    const playerID = await push.subscriptionId().catch(() => null)
    // Without a token the server would refuse this and, worse, hide a forced update.
    await token
    await UpdateUserPlayerId({ userName: user.walletId, playerID: playerID ?? undefined })
  }
  return findStart({ user, beforeVersions: linkPush })
}

export default function SplashScreen({ navigation }: ScreenProps<'SplashScreen'>) {
  // On every focus: a holder who comes back to the splash is led on again.
  useFocusEffect(
    useCallback(() => {
      let isShown = true
      // Drawn while the splash stands, the welcome is there at once when its turn comes.
      if (!holderNow().isLoggedIn) navigation.preload('OnBoarding')
      void start().then((route) => {
        if (isShown) navigation.navigate(...route)
      })
      return () => {
        isShown = false
      }
    }, [navigation]),
  )
  return (
    <View style={styles.page}>
      <MovingGradient colors={['rgb(10, 109, 180)', 'rgb(70, 50, 143)']} />
      <Mark size={88} onDark />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#1F2025' },
})
