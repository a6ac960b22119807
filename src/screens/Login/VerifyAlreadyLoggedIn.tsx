import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { IsValidVerificationCode, SendVerificationCode } from '../../services/preLoginServices'
import { storeForHolder } from '../../session/credentials'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { noAnswerText, wrongOTP } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { useAppSelector } from '../../store/store'

const LENGTH = 5

/** Has a holder who is signed in prove the number again. */
export default function VerifyAlreadyLoggedIn({ route }: ScreenProps<'VerifyAlreadyLoggedIn'>) {
  const { run } = useStep()
  const MSISDN = useAppSelector((state) => state.userSettings.UserSettings.walletId) ?? ''
  const [code, setCode] = useState('')
  const { say } = useContext(MessageContext)

  const type = (next: string) => {
    setCode(next)
    if (next.length < LENGTH) return
    void run(async ({ wait }) => {
      const answer = await wait(IsValidVerificationCode({ MSISDN, VerificationCode: next }))
      if (answer.outcome !== 'done') {
        const text = answer.outcome === 'refused' ? answer.message : noAnswerText()
        return say({ icon: 'error', title: wrongOTP(), text })
      }
      await storeForHolder({ walletID: MSISDN, lastOTP: next })
      return route.params.AutoLogin
    })
  }

  return (
    <CodeEntry
      title={t('Login.Verify')}
      heading={t('Login.Verification')}
      text={t('profile.VerificationMsg')}
      length={LENGTH}
      code={code}
      onChange={type}
      resend={{ send: () => SendVerificationCode({ MSISDN }) }}
    />
  )
}
