import { getFocusedRouteNameFromRoute } from '@react-navigation/core'
import { navigate, navigationRef } from '../../navigation/navigationRef'

/** Leaves a payment that has ended: for home, or for the summary on whose page the holder has opened it. */
export function leavePayment() {
  const stack = navigationRef.getRootState()
  const below = stack?.routes[stack.index - 1]
  const page = below && (getFocusedRouteNameFromRoute(below) ?? below.name)
  if (page === 'PaymentScreen' || page === 'PayAllFavorite') navigationRef.goBack()
  else navigate('HomeScreen')
}
