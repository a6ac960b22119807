import { useEffect, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'

const LENGTH = 4

/** Takes the code for a new PIN. The server looks at it together with the PIN. */
export default function SetPinOTP({ navigation, route }: ScreenProps<'SetPinOTPShared'>) {
  const { walletNumber = '', dateOfBirth, nationalDocumentNumber } = route.params
  const [code, setCode] = useState('')

  // A code is good for one try: a holder who comes back has a new one to type.
  useEffect(() => navigation.addListener('blur', () => setCode('')), [navigation])

  const goOn = (pinOTP: string) => {
    if (pinOTP.length === LENGTH)
      navigation.navigate('SetNewPinShared', { ...route.params, pinOTP })
  }
  const change = (entry: string) => {
    setCode(entry)
    goOn(entry)
  }
  const send = () =>
    InitiateSetPINWithValidation({
      BirthDate: dateOfBirth,
      IdValue: nationalDocumentNumber,
      MSISDN: walletNumber,
    })

  return (
    <CodeEntry
      title={t('Login.ResetPINTitle')}
      heading={t('Login.Verification')}
      text={t('Login.EnterWalletPINCode')}
      length={LENGTH}
      isSecure
      code={code}
      onChange={change}
      onVerify={() => goOn(code)}
      resend={{ send }}
    />
  )
}
