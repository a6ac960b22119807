import { NavigationContext } from '@react-navigation/core'
import { useContext } from 'react'
import { goBackButton } from '../../session/goBackButton'

/** Goes back one page. On the first page, leaves the update. */
export function useWayBack() {
  const screen = useContext(NavigationContext)!
  return () => (screen.getState().index > 0 ? screen.goBack() : goBackButton({ isGoHome: true }))
}
