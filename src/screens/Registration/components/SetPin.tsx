import { useState } from 'react'
import { t } from '../../../i18n'
import { CodeEntry } from '../../../shared/components/fields/CodeEntry'
import { useFirstPin } from '../../Login/useFirstPin'
import { stepIndex } from '../pages'
import { useStepPage } from '../useStepPage'

const LENGTH = 4

/** Sets the PIN of the new wallet and signs in. */
export function SetPin() {
  const { values, navigation } = useStepPage('SetPin')
  const [pinCode, setPinCode] = useState('')
  const { isBusy, setPin } = useFirstPin({
    walletID: values.wallet_number,
    lastOTP: values.otp,
    password: values.password,
    OTP: values.pinOtp,
    askForCode: () =>
      navigation.navigate('Registration', { customIndex: stepIndex('VerificationPin') }),
    onRefused: () => setPinCode(''),
  })

  return (
    <CodeEntry
      isPart
      isFooterPinned
      heading={t('NewRegistration.createPinCode')}
      text={t('NewRegistration.PINCodeDes')}
      length={LENGTH}
      isSecure
      code={pinCode}
      onChange={setPinCode}
      isBusy={isBusy}
      onVerify={() => void setPin(pinCode)}
      buttonTitle={t('NewRegistration.create')}
      isVerifyDisabled={pinCode.length < LENGTH}
    />
  )
}
