import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useState } from 'react'

/** False while another screen covers this one: no camera stays on, and nothing happens there by itself. */
export function useIsOnTop() {
  const screen = useContext(NavigationContext)
  const [isOnTop, setOnTop] = useState(true)
  useEffect(() => {
    const stops = [
      screen?.addListener('blur', () => setOnTop(false)),
      screen?.addListener('focus', () => setOnTop(true)),
    ]
    return () => stops.forEach((stop) => stop?.())
  }, [screen])
  return isOnTop
}
