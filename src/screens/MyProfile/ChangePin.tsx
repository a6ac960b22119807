import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { UpdatePinCode } from '../../services/credentialServices'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { PasswordField } from '../../shared/components/fields/PasswordField'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { emptyPin, newPinFields, pinInput, pinTyping } from '../../shared/newPin'
import { useForm } from '../../shared/useForm'
import { useNewPin } from './useNewPin'
import { matches, required } from '../../utils/rules'

/** Changes the PIN. Asks for the old one. */
export default function ChangePin({ navigation }: ScreenProps<'ChangePin'>) {
  const replacePin = useNewPin()
  const { isBusy } = replacePin

  const change = (oldPin: string, pinCode: string) =>
    replacePin.run(
      pinCode,
      () => UpdatePinCode({ newPin: pinCode, oldPin }),
      { title: t('profile.PINChanged'), text: t('profile.SuccessChangePin') },
      ({ message }) => ({ icon: 'error', title: message, text: t('profile.PleaseTryAgain') }),
      oldPin,
    )

  const form = useForm({
    initial: { oldPin: '', ...emptyPin },
    fields: {
      oldPin: {
        ...pinTyping,
        rules: [
          required(t('profile.enterPin')),
          matches((pin) => pin.length === 4, t('profile.FourDigits')),
        ],
      },
      ...newPinFields({
        emptied: t('profile.enterPin'),
        missing: t('profile.enterPin'),
        unconfirmed: t('profile.ConfirmNewPINFiled'),
        easiest: t('profile.diffCode'),
        unsafe: t('Login.PINSequential'),
      }),
    },
    onSubmit: ({ oldPin, pinCode }) => void change(oldPin, pinCode),
  })
  const titled = (text: string) => ({ ...pinInput, title: text, placeholder: text })

  return (
    <FormScreen
      title={t('profile.ChangePIN')}
      text={t('profile.PinDes')}
      footer={
        <VQButton
          type="solid"
          title={t('profile.ChangePIN')}
          loading={isBusy}
          onPress={form.submit}
        />
      }
    >
      <PasswordField
        {...titled(t('profile.CurrentPIN'))}
        {...form.field('oldPin')}
        autoFocus
        returnKeyType="next"
      />
      <PasswordField
        {...titled(t('profile.NewPIN'))}
        {...form.field('pinCode')}
        returnKeyType="next"
      />
      <PasswordField
        {...titled(t('profile.ConfirmNewPIN'))}
        {...form.field('confirmPinCode')}
        returnKeyType="done"
      />
      <TextLink onPress={() => navigation.navigate('ResetPinVerification')}>
        {t('profile.ForgetPIN')}
      </TextLink>
    </FormScreen>
  )
}
