import { t } from '../../i18n'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { useDraftPage } from '../../shared/useDraftPage'
import { classicRegistration } from './pages'
import { identityOf } from './registrationObject'

const LENGTH = 4

/** Asks for the code that setting a PIN needs. The server checks it together with the PIN. */
export function PinVerification() {
  const { answers, change, next } = useDraftPage(classicRegistration, 'PinVerification')
  const { PIN_OTP: code } = answers
  const send = () =>
    InitiateSetPINWithValidation({ MSISDN: answers.wallet_number, ...identityOf(answers) })
  return (
    <CodeEntry
      heading={t('Registration.Verification')}
      text={t('Registration.CodeForPin')}
      length={LENGTH}
      isSecure
      code={code}
      onChange={(PIN_OTP) => {
        change({ PIN_OTP })
        if (PIN_OTP.length === LENGTH) next()
      }}
      onVerify={next}
      isVerifyDisabled={code.length < LENGTH}
      resend={{
        send,
        isSent: true,
        prompt: t('Registration.DontReceiveOTP'),
        link: t('Registration.ResendCode'),
      }}
    />
  )
}
