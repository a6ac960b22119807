import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { fillLoginLog, ValidateForgotPassWithSendOTP } from '../../services/loginServices'
import { IdentityForm, type Identity } from '../../shared/components/fields/IdentityForm'
import { useStep } from '../../shared/useStep'
import { useAppSelector } from '../../store/store'
import { dayText, jordanNow } from '../../utils/dates'
import { ActionDocumentID, ReceiveOTPMoods } from './moods'
import type { LoginRoutes } from './routes'

const MINIMUM_AGE = 9

const texts = {
  [ActionDocumentID.ForgotPassword]: ['Login.ForgotPassword', 'Login.ResetPassword'],
  [ActionDocumentID.ReactivateAccount]: [
    'Login.ReactivateYourAccount',
    'Login.AccountInactive',
    'Login.NecessaryInformationToActivateAccount',
  ],
  [ActionDocumentID.LoginFromNewDevice]: [
    'Login.LoginFromNewDevice',
    'Login.NewDeviceCompleteInformation',
  ],
} as const

const latestBirthDate = () => dayText(jordanNow().subtract(MINIMUM_AGE, 'year'))

/** Checks the holder's identity. Then the server sends a code to the wallet's number. */
export default function DocumentID({ navigation, route }: ScreenProps<'DocumentID', LoginRoutes>) {
  const { isBusy, run } = useStep()
  const { WalletID = '' } = useAppSelector((state) => state.loginForm.LoginDataForm)
  const { MOOD } = route.params
  const [title, heading, text] = texts[MOOD]

  const submit = ({ idNumber, dateOfBirth }: Identity) =>
    run(
      async ({ ask }) => {
        const [day, month, year] = dateOfBirth.split('/')
        const identity = {
          WalletId: WalletID,
          DateOfBirth: `${month}-${day}-${year}`,
          NationalId: idNumber,
        }
        const title = t('Login.EnterCorrectInformation')
        await ask(ValidateForgotPassWithSendOTP(identity, await fillLoginLog()), { title })
        return () =>
          navigation.navigate('ReceiveOTP', {
            MOOD:
              MOOD === ActionDocumentID.ForgotPassword
                ? ReceiveOTPMoods.ForgetPassword
                : ReceiveOTPMoods.ContinueLogin,
          })
      },
      { isQuiet: true },
    )

  return (
    <IdentityForm
      title={t(title)}
      heading={t(heading)}
      text={text && t(text)}
      idPlaceholder={t('Login.NationalID')}
      lastDate={latestBirthDate()}
      button={t('Login.Continue')}
      onSubmit={submit}
      isBusy={isBusy}
    />
  )
}
