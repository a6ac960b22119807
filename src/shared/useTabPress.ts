import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useEffectEvent } from 'react'

/** Called when the holder presses the tab of the page that is open already. */
export function useTabPress(onPress: () => void) {
  const screen = useContext(NavigationContext)
  const press = useEffectEvent(() => {
    if (screen?.isFocused()) onPress()
  })
  useEffect(() => screen?.addListener('tabPress' as never, () => press()), [screen])
}
