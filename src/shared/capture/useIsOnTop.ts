import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useState } from 'react'

/** Whether no other screen covers this one. A covered screen must turn its camera off. */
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
