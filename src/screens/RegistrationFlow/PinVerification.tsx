/*
 * Takes a four-character code and stores it in the draft as PIN_OTP, without checking it here. A
 * full entry moves on by itself, and the button does the same for a code that is already complete.
 */
import { useState } from 'react'
import { t } from '../../i18n'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { useDraftPage } from '../../shared/useDraftPage'
import { classicRegistration } from './pages'
import { identityOf } from './registrationObject'

const LENGTH = 4

/** Takes the code that came for the PIN. The server looks at both together. */
export function PinVerification() {
  const { answers, change, next } = useDraftPage(classicRegistration, 'PinVerification')
  const [code, setCode] = useState('')
  // Gets the code as an argument, because right after setCode the code of this render is still the
  // old one, one character short.
  const goOn = (PIN_OTP: string) => {
    change({ PIN_OTP })
    next()
  }
  // Asks for a new code with the wallet number and identity from earlier answers.
  const send = () =>
    InitiateSetPINWithValidation({ MSISDN: answers.wallet_number, ...identityOf(answers) })
  return (
    <CodeEntry
      heading={t('Registration.Verification')}
      text={t('Registration.CodeForPin')}
      length={LENGTH}
      isSecure
      code={code}
      onChange={(entry) => {
        setCode(entry)
        if (entry.length === LENGTH) goOn(entry)
      }}
      onVerify={() => goOn(code)}
      isVerifyDisabled={code.length < LENGTH}
      resend={{ send, isSent: true }}
    />
  )
}
