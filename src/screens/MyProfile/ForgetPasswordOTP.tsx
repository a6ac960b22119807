import { useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { IsValidVerificationCode, SendVerificationCode } from '../../services/preLoginServices'
import { storeForHolder } from '../../session/credentials'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { wrongOTP } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import type { ProfileStackRoutes } from './routes'

const LENGTH = 5

/** Takes the code that lets a signed-in holder replace a forgotten password. */
export default function ForgetPasswordOTP({
  navigation,
}: ScreenProps<'ForgetPasswordOTP', ProfileStackRoutes>) {
  const { isBusy, run, leave } = useStep()
  const [code, setCode] = useState('')
  const MSISDN = holderNow().walletId

  const check = (VerificationCode: string) =>
    run(
      async ({ ask }) => {
        await ask(IsValidVerificationCode({ MSISDN, VerificationCode }), { title: wrongOTP() })
        await storeForHolder({ walletID: MSISDN, lastOTP: VerificationCode })
        return () =>
          navigation.navigate('MyProfileStackScreen', {
            screen: 'SetPasswordNewCustomer',
            params: { code: VerificationCode },
          })
      },
      { isQuiet: true },
    )
  const type = (entry: string) => {
    // What is checked is not what stands there any more.
    leave()
    setCode(entry)
    if (entry.length === LENGTH) void check(entry)
  }

  return (
    <CodeEntry
      title={t('profile.VerifyCode')}
      heading={t('profile.Verification')}
      text={t('profile.VerificationMsg')}
      length={LENGTH}
      code={code}
      onChange={type}
      onVerify={() => void check(code)}
      isVerifyDisabled={code.length < LENGTH}
      isBusy={isBusy}
      resend={{ send: () => SendVerificationCode({ MSISDN }) }}
    />
  )
}
