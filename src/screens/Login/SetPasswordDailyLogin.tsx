import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { fillLoginDataForm } from '../../store/flowForms'
import { holderNow, useAppDispatch } from '../../store/store'
import { DailyLogin } from './DailyLogin'
import { ActionDocumentID } from './moods'
import type { LoginRoutes } from './routes'

/** Start screen for a holder who is known on this phone. */
export default function SetPasswordDailyLogin({
  navigation,
  route,
}: ScreenProps<'SetPasswordDailyLogin', LoginRoutes>) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isReplacingPassword = !!route.params?.isPasswordForgotten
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
    if (isReplacingPassword && isFocused) goOn()
  }, [isReplacingPassword, isFocused])

  // Draw nothing while the password is being replaced, or the biometric prompt would open.
  if (isReplacingPassword) return <BaseScreen>{null}</BaseScreen>
  return <DailyLogin onForgotPassword={replacePassword} />
}
