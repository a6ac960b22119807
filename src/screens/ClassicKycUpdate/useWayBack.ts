import { NavigationContext } from '@react-navigation/core'
import { useContext } from 'react'
import { goBackButton } from '../../session/goBackButton'

/** One page back; before the first of them there is no other way out than that of the update. */
export function useWayBack() {
  const screen = useContext(NavigationContext)!
  return () => (screen.getState().index > 0 ? screen.goBack() : goBackButton({ isGoHome: true }))
}
