import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { NumberCodeEntry } from '../../shared/components/fields/NumberCodeEntry'
import { MessageContext } from '../../shared/components/popups/MessageProvider'

/** Verifies a number for the calling screen, by a code that is sent to it. */
export default function VerificationCodeShared({ route }: ScreenProps<'VerificationCodeShared'>) {
  const { say } = useContext(MessageContext)
  const { walletID = '', reason, onSuccess, onFailure, onBackPressed } = route.params ?? {}
  return (
    <NumberCodeEntry
      title={t('Login.OneTimePassword')}
      onBack={onBackPressed}
      heading={t('Login.Verification')}
      text={[reason, t('Login.EnterOTP').trim()].filter(Boolean).join('\n\n')}
      number={walletID}
      sendsOnOpen
      onRight={(OTP) => onSuccess?.({ OTP })}
      onWrong={(OTP) => {
        onFailure?.({ OTP })
        say({ icon: 'reject', title: t('Login.WrongCode'), text: t('Login.WrongOTP') })
      }}
    />
  )
}
