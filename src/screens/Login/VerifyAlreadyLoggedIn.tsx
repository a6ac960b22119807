import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { NumberCodeEntry } from '../../shared/components/fields/NumberCodeEntry'
import { holderNow } from '../../store/store'

/** Asks a signed-in holder to verify the phone number again. */
export default function VerifyAlreadyLoggedIn({ route }: ScreenProps<'VerifyAlreadyLoggedIn'>) {
  return (
    <NumberCodeEntry
      title={t('Login.Verify')}
      heading={t('Login.Verification')}
      text={t('profile.VerificationMsg')}
      number={holderNow().walletId ?? ''}
      onRight={route.params.AutoLogin}
    />
  )
}
