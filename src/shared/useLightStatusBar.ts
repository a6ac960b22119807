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
    let isLight = false
    const update = (isShown: boolean) => {
      // One that is only drawn in advance takes no options.
      if (isShown === isLight) return
      isLight = isShown
      stacked?.setOptions({ statusBarStyle: isShown ? 'light' : 'dark' })
    }
    update(screen.isFocused())
    const stopListening = [
      screen.addListener('focus', () => update(true)),
      screen.addListener('blur', () => update(false)),
    ]
    return () => {
      stopListening.forEach((stop) => stop())
      update(false)
    }
  }, [isDark, screen])
}
