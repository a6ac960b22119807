import { useContext, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { links } from '../../platform/links'
import type { Refused } from '../../services/core/answer'
import { secureStorage } from '../../services/core/deviceStorage'
import { GetPublicToken } from '../../services/core/tokens'
import { CheckShopsRegistration } from '../../services/loginServices'
import { isValidNumber } from '../../services/preLoginServices'
import { noCredentials, storeCredentials } from '../../session/credentials'
import { settings } from '../../settings'
import { MessageContext } from '../../shared/components/MessageProvider'
import { VQButton } from '../../shared/components/VQButton'
import { VQTextField } from '../../shared/components/VQTextField'
import { messageOf, noAnswer } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { fillLoginDataForm } from '../../store/flowForms'
import { fillRegistrationForm } from '../../store/registrationForms'
import { useAppDispatch } from '../../store/store'
import {
  getMobileNumber,
  mobileNumberWithLengthValidation,
  type Operator,
} from '../../utils/mobileNumbers'
import { beginShopsRegistration } from './beginShopsRegistration'
import { LoginPage } from './LoginPage'
import { OpenAccountLine } from './OpenAccountLine'
import type { LoginRoutes } from './routes'

/** A phone whose token the server does not know any more gets nowhere with it. */
async function startAfresh() {
  await secureStorage.delete('privateToken')
  await storeCredentials(noCredentials)
  await GetPublicToken()
}

/** Where a holder signs in whom this phone does not know. */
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
    return run(async ({ ask, wait }) => {
      const known = isValidNumber({ MSISDN: walletID })
      void known.then(({ outcome }) => {
        if (outcome === 'unknown') startAfresh().catch(() => {})
      })
      await ask(known, { onRefused: explain })

      const shop = await wait(CheckShopsRegistration(walletID))
      if (shop.outcome === 'unknown') return setMessage(noAnswer())
      if (shop.outcome === 'done') return () => beginShopsRegistration(walletID, setMessage)
      void dispatch(fillLoginDataForm({ WalletID: walletID }))
      return () => {
        navigation.navigate('setPasswordLogin')
        setNumber('')
      }
    })
  }

  function explain({ code, message }: Refused) {
    if (code === 0)
      return setMessage({
        ...messageOf('error', t('Login.InvalidData'), t('Login.NotRegistered')),
        buttonTitle: t('Login.Register'),
        onButtonPress: () => navigation.navigate('RegistrationFlow'),
        hasCancel: true,
      })
    if (code !== -2) return setMessage(messageOf('error', t('General.PleaseTryAgain'), message))
    const { CustomerCareShortNumber, CustomerCareNumber } = settings
    const care = operator === 'Voza' ? CustomerCareShortNumber : CustomerCareNumber
    setMessage({
      ...messageOf('error', t('Login.UnableToLogin'), message),
      buttonTitle: `${t('Login.ContactUs')} ${care}`,
      onButtonPress: () => void links.dial(care).catch(() => {}),
      hasCancel: true,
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
