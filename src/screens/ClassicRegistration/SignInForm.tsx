import { useContext, useEffect, useEffectEvent } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { isValidNumber } from '../../services/preLoginServices'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { noAnswer, reasonOf } from '../../shared/messages'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { callCare } from '../Login/callCare'
import { FooterLine } from '../Login/FooterLine'
import { LoginPage } from '../Login/LoginPage'
import { classicRegistration } from './pages'
import type { ClassicStackRoutes } from './routes'

/** The code of a refusal for a number without a wallet. */
const NO_WALLET = 0

/** Asks for a number without a wallet, and verifies it by a code. */
export function SignInForm({
  navigation,
  route,
}: ScreenProps<'SignInForm' | 'VerificationCode', ClassicStackRoutes>) {
  const { confirm } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { walletNumber = '' } = route.params ?? {}
  const page = useDraftPage(classicRegistration, 'SignInForm', {
    onSubmit: ({ wallet_number }) => void register(getMobileNumber(wallet_number)),
  })
  const number = page.values.wallet_number

  const fillIn = useEffectEvent((wallet_number: string) => page.change({ wallet_number }))
  useEffect(() => {
    if (walletNumber) fillIn(walletNumber)
  }, [walletNumber])

  const logIn = () =>
    navigation.navigate('LoginStackScreen', {
      screen: 'WalletNumber',
      params: { walletNumber: number },
    })

  const register = (walletID: string) =>
    run(async ({ wait, tell }) => {
      const known = await wait(isValidNumber({ MSISDN: walletID }))
      if (known.outcome === 'unknown') return tell(noAnswer())
      if (known.outcome === 'done')
        return confirm({
          icon: 'error',
          text: t('Login.AlreadyRegister'),
          button: t('Login.Login').trim(),
          onPress: logIn,
        })
      // A refusal without a code means that the server didn't check the number.
      if (Number.isNaN(known.code))
        return tell({
          icon: 'error',
          title: t('General.PleaseTryAgain'),
          text: reasonOf(known),
        })
      if (known.code !== NO_WALLET)
        return confirm({
          icon: 'error',
          title: t('Registration.CanNotRegister'),
          text: known.message,
          ...callCare(walletID),
        })
      return () => navigation.navigate('VerificationCodeShared', { walletID, onSuccess: goOn })
    })

  const goOn = ({ OTP }: { OTP: string }) => {
    page.change({ wallet_number: getMobileNumber(number), verificationCode: OTP })
    navigation.navigate('RegistrationStackScreen', { screen: 'CSPDTermsAndConditions' })
  }

  return (
    <LoginPage
      name={t('Login.Register')}
      onClose={() => navigation.navigate('OnBoarding')}
      footer={
        <FooterLine
          text={`${t('Registration.HaveAccount')} `}
          link={t('Registration.LoginNow')}
          onPress={logIn}
        />
      }
    >
      <VQTextField
        title={t('Login.WalletID')}
        isFocus={false}
        placeholder={t('Login.WalletIDPlaceHolder')}
        {...page.field('wallet_number')}
        keyboardType="phone-pad"
        autoFocus
        returnKeyType="go"
      />
      <VQButton
        type="solid"
        title={t('Registration.Continue')}
        disabled={isBusy || !page.isComplete}
        onPress={page.submit}
        mainStyle={{ marginTop: 8 }}
      />
    </LoginPage>
  )
}
