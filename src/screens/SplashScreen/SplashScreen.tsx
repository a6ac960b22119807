import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { Mark } from '../../assets/svg/Logo'
import type { ScreenProps } from '../../navigation/routes'
import { MovingGradient } from '../../shared/components/motion/MovingGradient'
import { useLightStatusBar } from '../../shared/useLightStatusBar'
import { holderNow } from '../../store/store'
import { finishStart } from './start'

export default function SplashScreen({ navigation }: ScreenProps<'SplashScreen'>) {
  useLightStatusBar()
  // On every focus: a holder who comes back to the splash is led on again.
  useFocusEffect(
    useCallback(() => {
      let isShown = true
      void finishStart().then((route) => {
        if (isShown) navigation.navigate(...route)
      })
      // Drawn while the splash stands, the welcome is there at once when its turn comes.
      const drawing = setTimeout(() => {
        if (!holderNow().isLoggedIn) navigation.preload('OnBoarding')
      }, 100)
      return () => {
        isShown = false
        clearTimeout(drawing)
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
