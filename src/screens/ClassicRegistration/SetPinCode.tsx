import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { NewPinForm } from '../../shared/components/fields/NewPinForm'
import { useDraft } from '../../shared/useDraft'
import { fillRegistrationForm } from '../../store/classicForms'
import { useFirstPin } from '../Login/useFirstPin'
import { classicPinAsked } from './asked/pin'
import type { ClassicStackRoutes } from './routes'

/** Sets the PIN of the new wallet and signs in. */
export function SetPinCode({ navigation }: ScreenProps<'SetPinCode', ClassicStackRoutes>) {
  const { values, change } = useDraft(fillRegistrationForm)
  const { isBusy, setPin } = useFirstPin({
    walletID: values.wallet_number,
    lastOTP: values.verificationCode,
    password: values.password,
    OTP: values.PIN_OTP,
    askForCode: () => {
      change({ PIN_OTP: '' })
      navigation.navigate('PinVerification')
    },
  })
  return (
    <NewPinForm
      title={t('Registration.SetPin')}
      heading={t('Registration.SetPINCode')}
      text={t('Registration.SetPersonalPINcode')}
      pinTitle={t('Registration.PinCode')}
      confirmTitle={t('Registration.ConfirmPinCode')}
      button={t('General.confirm')}
      fields={classicPinAsked()}
      onSubmit={(pin) => void setPin(pin)}
      isBusy={isBusy}
    />
  )
}
