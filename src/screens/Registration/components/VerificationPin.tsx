import { useState } from 'react'
import { t } from '../../../i18n'
import { InitiateSetPINWithValidation } from '../../../services/preLoginServices'
import { CodeEntry } from '../../../shared/components/fields/CodeEntry'
import { identityOf } from '../registrationObject'
import { useStepPage } from '../useStepPage'
import { countdown } from './countdown'

const LENGTH = 4

/** Asks for the code that setting a PIN needs. The server checks it together with the PIN. */
export function VerificationPin() {
  const { answers, change, next } = useStepPage('VerificationPin')
  const [code, setCode] = useState('')
  const goOn = (pinOtp: string) => {
    change({ pinOtp })
    next()
  }
  return (
    <CodeEntry
      isPart
      isFooterPinned
      heading={t('NewRegistration.4-digit')}
      text={t('NewRegistration.description')}
      length={LENGTH}
      code={code}
      onChange={(entry) => {
        setCode(entry)
        if (entry.length === LENGTH) goOn(entry)
      }}
      onVerify={() => goOn(code)}
      buttonTitle={t('NewRegistration.Verify')}
      isVerifyDisabled={code.length < LENGTH}
      resend={{
        send: () =>
          InitiateSetPINWithValidation({
            MSISDN: answers.wallet_number,
            ...identityOf(answers),
          }),
        sendsOnOpen: true,
        isSent: true,
        countdown,
      }}
    />
  )
}
