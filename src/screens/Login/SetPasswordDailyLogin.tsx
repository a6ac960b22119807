import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { fillLoginDataForm } from '../../store/flowForms'
import { holderNow, useAppDispatch } from '../../store/store'
import { DailyLogin } from './DailyLogin'
import { ActionDocumentID } from './moods'
import type { LoginRoutes } from './routes'

/** Where the client starts for a holder who is signed in on this phone. */
export default function SetPasswordDailyLogin({
  navigation,
  route,
}: ScreenProps<'SetPasswordDailyLogin', LoginRoutes>) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isOnWay = !!route.params?.isPasswordForgotten
  const hasLeft = useRef(false)

  const replacePassword = () => {
    const { walletId } = holderNow()
    dispatch(fillLoginDataForm({ WalletID: walletId }))
    navigation.navigate('DocumentID', { walletID: walletId, MOOD: ActionDocumentID.ForgotPassword })
  }

  const goOn = useEffectEvent(() => {
    if (hasLeft.current) return navigation.setParams({ isPasswordForgotten: false })
    hasLeft.current = true
    replacePassword()
  })
  useEffect(() => {
    if (isOnWay && isFocused) goOn()
  }, [isOnWay, isFocused])

  // On the way to a new password the sensor must not ask.
  if (isOnWay) return <BaseScreen>{null}</BaseScreen>
  return <DailyLogin onForgotPassword={replacePassword} />
}
