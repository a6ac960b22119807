import { useState } from 'react'
import { t } from '../../../i18n'
import { InsertDevice } from '../../../services/deviceRegistry'
import { ConfirmSetPIN } from '../../../services/preLoginServices'
import { CodeEntry } from '../../../shared/components/fields/CodeEntry'
import { useStep } from '../../../shared/useStep'
import { finishCredentials } from '../../Login/finishCredentials'
import { placeOf } from '../steps'
import { useStepPage } from '../useStepPage'

const LENGTH = 4
/** The server's code for a wrong code by SMS. */
const WRONG_CODE = -1

/** The new holder chooses the PIN, and is in. */
export function SetPin() {
  const { isBusy, run } = useStep()
  const { values, navigation } = useStepPage('SetPin')
  const [pinCode, setPinCode] = useState('')
  const { wallet_number: walletID, otp: lastOTP, password, pinOtp } = values

  const askForCode = () =>
    navigation.navigate('Registration', { customIndex: placeOf('VerificationPin') })

  const create = () =>
    run(async ({ ask, wait, tell, signal }) => {
      await ask(ConfirmSetPIN({ MSISDN: walletID, NewPIN: pinCode, OTP: pinOtp }), {
        onRefused: ({ code, message }) => {
          setPinCode('')
          tell({
            icon: 'error',
            title: t('General.Errors.error'),
            text: message,
            onPress: code === WRONG_CODE ? askForCode : undefined,
          })
        },
        // A code serves once, also when its answer was lost.
        onRead: askForCode,
      })
      const credentials = { walletID, lastOTP, pinCode, password }
      const login = await wait(finishCredentials(tell, credentials, signal))
      if (!login) return
      void InsertDevice({ walletID, fullName: login.coreLogin?.fullName, silent: true })
      tell({
        icon: 'success',
        title: t('NewRegistration.Welcome'),
        text: t('NewRegistration.WalletReady'),
      })
    })

  return (
    <CodeEntry
      isPart
      heading={t('NewRegistration.createPinCode')}
      text={t('NewRegistration.PINCodeDes')}
      length={LENGTH}
      isSecure
      code={pinCode}
      onChange={setPinCode}
      isBusy={isBusy}
      onVerify={() => void create()}
      buttonTitle={t('NewRegistration.create')}
      isVerifyDisabled={pinCode.length < LENGTH}
    />
  )
}
