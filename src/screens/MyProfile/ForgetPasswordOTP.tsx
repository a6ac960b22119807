import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { NumberCodeEntry } from '../../shared/components/fields/NumberCodeEntry'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { holderNow } from '../../store/store'
import type { ProfileStackRoutes } from './routes'

/** Asks for the code to replace a forgotten password, for signed-in holders. */
export default function ForgetPasswordOTP({
  navigation,
}: ScreenProps<'ForgetPasswordOTP', ProfileStackRoutes>) {
  const { say } = useContext(MessageContext)
  return (
    <NumberCodeEntry
      title={t('profile.VerifyCode')}
      heading={t('profile.Verification')}
      text={t('profile.VerificationMsg')}
      resendWords={{ prompt: t('profile.receiveOtp'), link: t('profile.ResendOTP') }}
      number={holderNow().walletId ?? ''}
      sendsOnOpen
      onWrong={() =>
        say({
          icon: 'error',
          title: t('profile.correctOtp'),
          text: t('profile.correctOtps'),
          button: t('profile.retry'),
        })
      }
      onRight={(code) =>
        navigation.navigate('MyProfileStackScreen', {
          screen: 'SetPasswordNewCustomer',
          params: { code },
        })
      }
    />
  )
}
