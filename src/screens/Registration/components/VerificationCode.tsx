import { useState } from 'react'
import { t } from '../../../i18n'
import { IsValidVerificationCode, SendVerificationCode } from '../../../services/preLoginServices'
import { CodeEntry } from '../../../shared/components/fields/CodeEntry'
import { FieldMessage } from '../../../shared/components/fields/FieldMessage'
import { useStep } from '../../../shared/useStep'
import { registration } from '../pages'
import { useStepPage } from '../useStepPage'
import { countdown } from './countdown'

const LENGTH = 5

/** Verifies the number by the code that was sent to it. */
export function VerificationCode() {
  const { isBusy, run, leave } = useStep()
  const { values, change, next } = useStepPage('VerificationCode')
  const [code, setCode] = useState('')
  const [isWrong, setWrong] = useState(false)
  const { wallet_number: MSISDN, provenNumber } = values

  const check = (entry: string) =>
    run(
      async ({ ask }) => {
        await ask(IsValidVerificationCode({ MSISDN, VerificationCode: entry }), {
          onRefused: () => {
            setWrong(true)
            setCode('')
          },
        })
        const proven = { wallet_number: MSISDN, provenNumber: MSISDN, otp: entry }
        // Another number may be another person's: drop the documents and the face.
        const { empty } = registration.draft
        change(provenNumber === MSISDN ? proven : { ...empty, ...proven })
        return next
      },
      { isQuiet: true },
    )

  return (
    <CodeEntry
      isPart
      isFooterPinned
      heading={t('NewRegistration.VerificationCode')}
      text={t('NewRegistration.codeDescription')}
      length={LENGTH}
      code={code}
      onChange={(entry) => {
        // Cancels the check of the previous entry.
        leave()
        setCode(entry)
        if (entry) setWrong(false)
        if (entry.length === LENGTH) void check(entry)
      }}
      isBusy={isBusy}
      onVerify={() => void check(code)}
      buttonTitle={t('NewRegistration.Verify')}
      isVerifyDisabled={code.length < LENGTH}
      resend={{
        send: () => SendVerificationCode({ MSISDN }),
        sendsOnOpen: true,
        isSent: true,
        countdown,
      }}
    >
      <FieldMessage text={isWrong ? t('NewRegistration.EnterValidCode') : ''} isError />
    </CodeEntry>
  )
}
