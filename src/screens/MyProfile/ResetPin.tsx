import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { ForgetPinCode } from '../../services/credentialServices'
import { NewPinForm } from '../../shared/components/fields/NewPinForm'
import { useNewPin } from './useNewPin'
import type { ProfileStackRoutes } from './routes'

/** Asks for a new PIN to replace a forgotten one. */
export default function ResetPin({ route }: ScreenProps<'ResetPin', ProfileStackRoutes>) {
  const { pinOTP } = route.params
  const { isBusy, run } = useNewPin()
  const submit = (pin: string) =>
    run(
      pin,
      () => ForgetPinCode({ newPin: pin, OTP: pinOTP }),
      { title: t('Login.PINChanged'), text: t('profile.PINChangedDesc') },
      ({ message }) =>
        message === 'Invalid OTP'
          ? {
              icon: 'error',
              title: t('profile.correctOtp'),
              text: t('profile.correctOtps'),
              button: t('profile.retry'),
            }
          : {
              icon: 'error',
              title: t('profile.PleaseTryAgain'),
              text: message || t('profile.wrongEntry'),
            },
    )
  return (
    <NewPinForm
      title={t('profile.setPin')}
      heading={t('profile.setPin')}
      text={t('profile.pinDes')}
      pinTitle={t('profile.PinCode')}
      confirmTitle={t('profile.ConfirmNewPIN')}
      button={t('profile.Save')}
      words={{
        emptied: t('profile.enterPin'),
        missing: t('Registration.EnterPinCode'),
        easiest: t('profile.diffCode'),
        unsafe: t('Login.PINSequential'),
      }}
      onSubmit={(pin) => void submit(pin)}
      isBusy={isBusy}
    />
  )
}
