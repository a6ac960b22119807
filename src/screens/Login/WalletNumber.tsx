import { useContext, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Refused } from '../../services/core/answer'
import { secureStorage } from '../../services/core/deviceStorage'
import { GetPublicToken } from '../../services/core/tokens'
import { CheckShopsRegistration } from '../../services/loginServices'
import { isValidNumber } from '../../services/preLoginServices'
import { noCredentials, storeCredentials } from '../../session/credentials'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { noAnswer } from '../../shared/messages'
import { numberField } from '../../shared/numberField'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { fillLoginDataForm } from '../../store/flowForms'
import { useAppDispatch } from '../../store/store'
import { getMobileNumber } from '../../utils/mobileNumbers'
import type { Rule } from '../../utils/rules'
import { beginShopsRegistration } from './beginShopsRegistration'
import { callCare } from './callCare'
import { LoginPage } from './LoginPage'
import { OpenAccountLine } from './OpenAccountLine'
import type { LoginRoutes } from './routes'

/** Deletes the stored credentials and requests a new public token, in case the server rejects the old one. */
async function renewPublicToken() {
  await secureStorage.delete('privateToken')
  await storeCredentials(noCredentials)
  await GetPublicToken()
}

/** Only a number that was filled in beforehand can be short: the button waits for a typed one. */
const isShort: Rule<string> = (number) =>
  !!number && getMobileNumber(number).length < 10 && t('Login.CorrectWalletNumber')

/** First step of a full sign-in: asks for the wallet's number. */
export default function WalletNumber({
  navigation,
  route,
}: ScreenProps<'WalletNumber', LoginRoutes>) {
  const dispatch = useAppDispatch()
  const { say, confirm } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { walletNumber = '', notice } = route.params ?? {}
  const own = numberField()
  const form = useForm({
    initial: { number: walletNumber },
    fields: { number: { ...own, check: own.rules, rules: [isShort, ...own.rules] } },
    onSubmit: ({ number }) => void logIn(getMobileNumber(number)),
  })
  const { number } = form.values
  // After coming back to this screen the field is empty, and the button is enabled to show what is missing.
  const [isBack, setBack] = useState(false)
  const isUntouched = isBack ? !number : !!number && number === walletNumber

  useEffect(() => {
    dispatch(fillLoginDataForm({}))
  }, [dispatch])

  const logIn = (walletID: string) =>
    run(async ({ ask, wait, tell }) => {
      const known = isValidNumber({ MSISDN: walletID })
      void known.then(({ outcome }) => {
        if (outcome === 'unknown') renewPublicToken().catch(() => {})
      })
      await ask(known, { onRefused: explain })

      const shop = await wait(CheckShopsRegistration(walletID))
      if (shop.outcome === 'unknown') return tell(noAnswer())
      if (shop.outcome === 'done') return () => beginShopsRegistration(walletID, say, run)
      dispatch(fillLoginDataForm({ WalletID: walletID }))
      return () => {
        navigation.navigate('setPasswordLogin')
        form.set({ number: '' })
        setBack(true)
      }
    })

  function explain({ code, message }: Refused) {
    if (code === 0)
      return confirm({
        icon: 'error',
        title: t('Login.InvalidData'),
        text: t('Login.NotRegistered'),
        button: t('Login.Register'),
        onPress: () => navigation.navigate('RegistrationFlow'),
      })
    if (code !== -2)
      return say({ icon: 'error', title: t('General.PleaseTryAgain'), text: message })
    confirm({
      icon: 'error',
      title: t('Login.UnableToLogin'),
      text: message,
      ...callCare(number),
    })
  }

  return (
    <LoginPage onClose={() => navigation.navigate('OnBoarding')} footer={<OpenAccountLine />}>
      <VQTextField
        title={t('Login.WalletID')}
        isFocus={false}
        placeholder={t('Login.WalletIDPlaceHolder')}
        {...form.field('number')}
        description={form.field('number').error || (number === walletNumber ? notice : '')}
        keyboardType="phone-pad"
        autoComplete="username"
        autoFocus
        returnKeyType="go"
      />
      <VQButton
        type="solid"
        title={t('Login.Login').trim()}
        disabled={isBusy || !(form.isComplete || isUntouched)}
        onPress={form.submit}
        mainStyle={styles.button}
      />
    </LoginPage>
  )
}

const styles = StyleSheet.create({
  button: { marginTop: 8 },
})
