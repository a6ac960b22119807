import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect } from 'react'
import { Platform } from 'react-native'

/** For a page that is dark at its top: the phone's clock and battery are light as long as it shows. */
export function useLightStatusBar(isDark = true) {
  const screen = useContext(NavigationContext)
  useEffect(() => {
    if (!isDark || !screen || Platform.OS === 'web') return
    // Phones ask the screens of stacks, and a tab is none.
    const isTab = screen.getState().type === 'tab'
    const stacked = isTab ? screen.getParent() : screen
    const show = (statusBarStyle: 'light' | 'dark') => stacked?.setOptions({ statusBarStyle })
    if (screen.isFocused()) show('light')
    const stopListening = [
      screen.addListener('focus', () => show('light')),
      screen.addListener('blur', () => show('dark')),
    ]
    return () => {
      stopListening.forEach((stop) => stop())
      show('dark')
    }
  }, [isDark, screen])
}
