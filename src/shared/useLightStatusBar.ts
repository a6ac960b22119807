import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect } from 'react'
import { Platform } from 'react-native'

/** For pages with a dark top: the status bar's icons are light while the page is visible. */
export function useLightStatusBar(isDark = true) {
  const screen = useContext(NavigationContext)
  useEffect(() => {
    if (!isDark || !screen || Platform.OS === 'web') return
    // Only the screens of a stack have a status bar style, so a tab sets its parent's.
    const isTab = screen.getState().type === 'tab'
    const stacked = isTab ? screen.getParent() : screen
    let isLight = false
    const update = (isShown: boolean) => {
      // New options draw the whole stack again.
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
