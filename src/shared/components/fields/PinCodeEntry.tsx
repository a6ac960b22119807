import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useState } from 'react'
import { t } from '../../../i18n'
import { CodeEntry } from './CodeEntry'
import type { ResendCodeProps } from './ResendCode'

const LENGTH = 4

type Props = Pick<ResendCodeProps, 'send'> & {
  title: string
  /** The server checks the code together with the new PIN. */
  onCode: (code: string) => void
}

/** The page for the code that confirms a new PIN. */
export function PinCodeEntry({ title, send, onCode }: Props) {
  const screen = useContext(NavigationContext)
  const [code, setCode] = useState('')
  // A code works only once, so the boxes are cleared when the holder comes back.
  useEffect(() => screen?.addListener('blur', () => setCode('')), [screen])

  const goOn = (entry: string) => {
    if (entry.length === LENGTH) onCode(entry)
  }
  return (
    <CodeEntry
      title={title}
      heading={t('Login.Verification')}
      text={t('Login.EnterWalletPINCode')}
      length={LENGTH}
      isSecure
      code={code}
      onChange={(entry) => {
        setCode(entry)
        goOn(entry)
      }}
      onVerify={() => goOn(code)}
      resend={{ send }}
    />
  )
}
