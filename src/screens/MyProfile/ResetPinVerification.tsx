import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { IdentityForm, type Identity } from '../../shared/components/fields/IdentityForm'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { dayText, jordanNow } from '../../utils/dates'
import type { ProfileStackRoutes } from './routes'

/** First step to a new PIN: checks the holder's identity, then the server sends a code. */
export default function ResetPinVerification({
  navigation,
}: ScreenProps<'ResetPinVerification', ProfileStackRoutes>) {
  const { isBusy, run } = useStep()
  const submit = ({ idNumber, dateOfBirth }: Identity) =>
    run(async ({ ask }) => {
      await ask(
        InitiateSetPINWithValidation({
          BirthDate: dateOfBirth,
          IdValue: idNumber,
          MSISDN: holderNow().walletId,
        }),
        { title: t('General.Errors.error') },
      )
      return () =>
        navigation.navigate('ForgetPinOTP', { dateOfBirth, nationalDocumentNumber: idNumber })
    })
  return (
    <IdentityForm
      title={t('Login.ResetPINTitle')}
      heading={t('Login.ResetPin')}
      idPlaceholder={t('Login.NationalID')}
      // Holders are at least nine years old.
      lastDate={dayText(jordanNow().subtract(9, 'year'))}
      button={t('Login.Next')}
      onSubmit={submit}
      isBusy={isBusy}
    />
  )
}
