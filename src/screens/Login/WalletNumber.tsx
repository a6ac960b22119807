import { useContext, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { links } from '../../platform/links'
import {
  secureStorage,
  setSecureLastOTP,
  setSecurePassword,
  setSecurePinCode,
  setSecureWalletID,
} from '../../services/core/deviceStorage'
import { CheckShopsRegistration } from '../../services/loginServices'
import { isValidNumber } from '../../services/preLoginServices'
import { GetPublicToken } from '../../services/tokens'
import { settings } from '../../settings'
import { MessageContext } from '../../shared/components/MessageProvider'
import { VQButton } from '../../shared/components/VQButton'
import { VQTextField } from '../../shared/components/VQTextField'
import { messageOf } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { fillLoginDataForm } from '../../store/flowForms'
import { fillRegistrationForm } from '../../store/registrationForms'
import { holderNow, useAppDispatch } from '../../store/store'
import {
  getMobileNumber,
  mobileNumberWithLengthValidation,
  type Operator,
} from '../../utils/mobileNumbers'
import { pause } from '../../utils/pause'
import { beginShopsRegistration } from './beginShopsRegistration'
import { LoginPage } from './LoginPage'
import { OpenAccountLine } from './OpenAccountLine'
import type { LoginRoutes } from './routes'

/** A phone whose token the server does not know any more gets nowhere with it. */
async function startAfresh() {
  await secureStorage.delete('privateToken')
  const clear = [setSecurePassword, setSecurePinCode, setSecureLastOTP, setSecureWalletID]
  for (const set of clear) await set('')
  await GetPublicToken()
}

/** Where everybody signs in who is not known on this phone. */
export default function WalletNumber({
  navigation,
  route,
}: ScreenProps<'WalletNumber', LoginRoutes>) {
  const dispatch = useAppDispatch()
  const { setMessage } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { walletNumber = '', notice } = route.params ?? {}
  const [number, setNumber] = useState(walletNumber)
  const [isReady, setReady] = useState(!!walletNumber)
  const [error, setError] = useState('')
  const [operator, setOperator] = useState<Operator>('Voza')
  const [hasTyped, setTyped] = useState(false)

  useEffect(() => {
    void dispatch(fillLoginDataForm({}))
    void dispatch(fillRegistrationForm({}))
  }, [dispatch])

  const type = (_: string, text: string) => {
    const { mobileNumber, length, isError, providerType } = mobileNumberWithLengthValidation(text)
    // Cut here and not by the field, which would cut a pasted number before its spaces are out.
    setNumber(mobileNumber.slice(0, length))
    setReady(!isError)
    setError(isError ? t('Login.ValidJoWallet') : '')
    setOperator(providerType)
    setTyped(true)
  }

  const logIn = () => {
    const walletID = getMobileNumber(number)
    if (!number.trim()) return setError(t('Login.EnterWalletNumber'))
    if (walletID.length < 10) return setError(t('Login.EnterCorrectWalletNumber'))
    if (error) return
    return run(async ({ wait }) => {
      const reply = await wait(isValidNumber({ MSISDN: walletID })).catch(async (failure) => {
        void startAfresh().catch(() => {})
        await pause(300)
        throw failure
      })
      switch (reply?.Response) {
        case 1: {
          const shop = await wait(CheckShopsRegistration(walletID))
          if (shop.succeeded) {
            const form = { WalletID: number }
            return () => beginShopsRegistration(dispatch, navigation, form, setMessage, holderNow())
          }
          void dispatch(fillLoginDataForm({ WalletID: walletID }))
          return () => {
            navigation.navigate('setPasswordLogin')
            setNumber('')
          }
        }
        case 0:
          return setMessage({
            ...messageOf('error', t('Login.InvalidData'), t('Login.NotRegistered')),
            buttonTitle: t('Login.Register'),
            onButtonPress: () => navigation.navigate('RegistrationFlow'),
            hasCancel: true,
          })
        case -2: {
          const { CustomerCareShortNumber, CustomerCareNumber } = settings
          const care = operator === 'Voza' ? CustomerCareShortNumber : CustomerCareNumber
          return setMessage({
            ...messageOf('error', t('Login.UnableToLogin'), reply.Msg),
            buttonTitle: `${t('Login.ContactUs')} ${care}`,
            onButtonPress: () => void links.dial(care).catch(() => {}),
            hasCancel: true,
          })
        }
        default:
          return setMessage(messageOf('error', t('General.PleaseTryAgain'), reply?.Msg))
      }
    })
  }

  return (
    <LoginPage onClose={() => navigation.navigate('OnBoarding')} footer={<OpenAccountLine />}>
      <VQTextField
        type="input"
        title={t('Login.WalletID')}
        placeholder={t('Login.WalletIDPlaceHolder')}
        value={number}
        onChange={type}
        error={error}
        description={error || (hasTyped ? '' : notice)}
        keyboardType="phone-pad"
        autoComplete="username"
        autoFocus
        returnKeyType="go"
        onSubmitEditing={() => isReady && logIn()}
      />
      <VQButton
        type="solid"
        title={t('Login.Login').trim()}
        disabled={!isReady || isBusy}
        onPress={logIn}
        mainStyle={styles.button}
      />
    </LoginPage>
  )
}

const styles = StyleSheet.create({
  button: { marginTop: 8 },
})
