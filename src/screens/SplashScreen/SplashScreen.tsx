/*
 * Shows the logo on a moving gradient while the first route is being found, then goes there. The
 * route comes from finishStart, which picks up the start already under way, or begins a new one
 * when the screen is focused again.
 */
import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { Mark } from '../../assets/svg/Logo'
import type { ScreenProps } from '../../navigation/routes'
import { MovingGradient } from '../../shared/components/motion/MovingGradient'
import { useLightStatusBar } from '../../shared/useLightStatusBar'
import { finishStart } from './start'

export default function SplashScreen({ navigation }: ScreenProps<'SplashScreen'>) {
  useLightStatusBar()
  // Run on each focus, so that a holder who comes back to the splash screen is forwarded again.
  useFocusEffect(
    useCallback(() => {
      // Belongs to one focus. Its cleanup clears it, so a route found after the screen was left
      // doesn't pull the holder away.
      let isShown = true
      void finishStart().then((route) => {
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
