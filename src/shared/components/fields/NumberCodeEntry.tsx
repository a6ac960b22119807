import { useState } from 'react'
import { fillLoginLog } from '../../../services/loginServices'
import { IsValidVerificationCode, SendVerificationCode } from '../../../services/preLoginServices'
import { storeForHolder } from '../../../session/credentials'
import { wrongOTP } from '../../messages'
import { useStep } from '../../useStep'
import type { ResendCodeProps } from './ResendCode'
import { CodeEntry, type CodeEntryProps } from './CodeEntry'

const LENGTH = 5

type Props = Pick<CodeEntryProps, 'title' | 'heading' | 'text' | 'onBack'> & {
  /** Replaces the usual words of the line that sends another code. */
  resendWords?: Pick<ResendCodeProps, 'prompt' | 'link'>
  /** The mobile number that the code is sent to. */
  number: string
  /** Sends the code when the page opens. */
  sendsOnOpen?: boolean
  /** The server wants the description of this phone with a code that starts a session. */
  startsSession?: boolean
  /** Called after a correct code. */
  onRight: (code: string) => void
  /** Shows the error for a wrong code. Without it the server's reason is shown. */
  onWrong?: (code: string) => void
}

/** Verifies a mobile number by a code that is sent to it. */
export function NumberCodeEntry({
  number,
  resendWords,
  sendsOnOpen,
  startsSession,
  onRight,
  onWrong,
  ...page
}: Props) {
  const { isBusy, run, leave } = useStep()
  const [code, setCode] = useState('')

  const check = (entry: string) =>
    run(
      async ({ ask, tell }) => {
        const proof = { MSISDN: number, VerificationCode: entry }
        await ask(IsValidVerificationCode(proof, startsSession ? await fillLoginLog() : null), {
          onRefused({ message }) {
            setCode('')
            if (onWrong) onWrong(entry)
            else tell({ icon: 'error', title: wrongOTP(), text: message })
          },
        })
        await storeForHolder({ walletID: number, lastOTP: entry })
        return () => onRight(entry)
      },
      { isQuiet: true },
    )
  const type = (entry: string) => {
    // Cancels the check of the previous entry.
    leave()
    setCode(entry)
    if (entry.length === LENGTH) void check(entry)
  }

  return (
    <CodeEntry
      {...page}
      length={LENGTH}
      code={code}
      onChange={type}
      onVerify={() => void check(code)}
      isVerifyDisabled={code.length < LENGTH}
      isBusy={isBusy}
      resend={{
        ...resendWords,
        send: () => SendVerificationCode({ MSISDN: number }),
        sendsOnOpen,
      }}
    />
  )
}
