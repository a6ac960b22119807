import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { NumberCodeEntry } from '../../shared/components/fields/NumberCodeEntry'
import { useStep } from '../../shared/useStep'
import { fillLoginDataForm } from '../../store/flowForms'
import { store, useAppDispatch, useAppSelector } from '../../store/store'
import { ReceiveOTPMoods } from './moods'
import type { LoginRoutes } from './routes'
import { useCompleteLogin } from './useCompleteLogin'

/** Asks for the code that was sent after the identity check. */
export default function ReceiveOTP({ navigation, route }: ScreenProps<'ReceiveOTP', LoginRoutes>) {
  const dispatch = useAppDispatch()
  const { run } = useStep()
  const completeLogin = useCompleteLogin(navigation, run)
  const { WalletID = '' } = useAppSelector((state) => state.loginForm.LoginDataForm)

  const goOn = (code: string) => {
    if (route.params.MOOD === ReceiveOTPMoods.ContinueLogin)
      return void completeLogin(code, { isNewPhone: true })
    dispatch(fillLoginDataForm({ ...store.getState().loginForm.LoginDataForm, LatOTP: code }))
    navigation.navigate('SetPasswordNewCustomer')
  }
  return (
    <NumberCodeEntry
      title={t('Login.OneTimePassword')}
      heading={t('Login.Verification')}
      text={t('Login.EnterOTP')}
      number={WalletID}
      startsSession
      onRight={goOn}
    />
  )
}
