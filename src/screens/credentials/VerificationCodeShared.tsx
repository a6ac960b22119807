import { useContext, useRef, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { IsValidVerificationCode, SendVerificationCode } from '../../services/preLoginServices'
import { storeForHolder } from '../../session/credentials'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { noAnswer } from '../../shared/messages'

const LENGTH = 5

/** Proves that the holder has the number's phone at hand. */
export default function VerificationCodeShared({
  navigation,
  route,
}: ScreenProps<'VerificationCodeShared'>) {
  const { say } = useContext(MessageContext)
  const { walletID = '', onSuccess, onFailure, onBackPressed } = route.params ?? {}
  const [code, setCode] = useState('')
  const [isBusy, setBusy] = useState(false)
  const [isPending, setPending] = useState(true)
  const latest = useRef(0)

  async function check(OTP: string) {
    const own = ++latest.current
    setBusy(true)
    const answer = await IsValidVerificationCode({ MSISDN: walletID, VerificationCode: OTP })
    // The holder has corrected the code meanwhile.
    if (own !== latest.current) return
    setBusy(false)
    setPending(answer.outcome === 'done')
    if (!navigation.isFocused()) return

    if (answer.outcome === 'done') {
      await storeForHolder({ walletID, lastOTP: OTP })
      return onSuccess?.({ OTP })
    }
    if (answer.outcome === 'unknown')
      return say({ ...noAnswer(), icon: 'reject', title: t('Login.WrongCodeHeader') })
    onFailure?.({ OTP })
    say({
      icon: 'reject',
      title: t('Login.WrongCode'),
      text: t('Login.WrongOTP'),
      onPress: () => setCode(''),
    })
  }

  const change = (entry: string) => {
    setCode(entry)
    setPending(true)
    if (entry.length === LENGTH) void check(entry)
  }

  return (
    <CodeEntry
      title={t('Login.OneTimePassword')}
      onBack={onBackPressed}
      heading={t('Login.Verification')}
      text={t('Login.EnterOTP')}
      length={LENGTH}
      code={code}
      onChange={change}
      onVerify={() => void check(code)}
      isVerifyDisabled={isPending}
      isBusy={isBusy}
      resend={{
        send: () => SendVerificationCode({ MSISDN: walletID }),
        sendsOnOpen: true,
        onResend: () => setPending(true),
      }}
    />
  )
}
