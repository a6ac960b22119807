import { navigate, navigationRef } from '../../navigation/navigationRef'

/** Leaves a payment that has ended: for home, or for the payment on whose page the holder has opened it. */
export function leavePayment() {
  const stack = navigationRef.getRootState()
  if (stack?.routes[stack.index - 1]?.name === 'PaymentScreen') navigationRef.goBack()
  else navigate('HomeScreen')
}
