import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { fillLoginLog } from '../../services/loginServices'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { IdentityForm, type Identity } from '../../shared/components/fields/IdentityForm'
import { useStep } from '../../shared/useStep'
import { dayText, jordanNow } from '../../utils/dates'

/** The first page for a new PIN: asks for the identity, after which the server sends a code. */
export default function SetPinFlow({
  navigation,
  route,
}: ScreenProps<'SetPinFlow' | 'SetPinFlowShared'>) {
  const { isBusy, run } = useStep()
  const { walletNumber = '' } = route.params ?? {}

  const submit = ({ idNumber, dateOfBirth }: Identity) =>
    run(
      async ({ ask, tell }) => {
        const identity = { BirthDate: dateOfBirth, IdValue: idNumber, MSISDN: walletNumber }
        await ask(InitiateSetPINWithValidation(identity, await fillLoginLog()), {
          onRefused: () =>
            tell({ icon: 'error', title: t('Login.InvalidData'), text: t('Login.wrongData') }),
        })
        return () =>
          navigation.navigate('SetPinOTPShared', {
            ...route.params,
            dateOfBirth,
            nationalDocumentNumber: idNumber,
          })
      },
      { isQuiet: true },
    )

  return (
    <IdentityForm
      title={t('Login.ResetPINTitle')}
      heading={t('Login.VerifyWalletInfo')}
      idPlaceholder={t('Login.PlaceHolderNational')}
      lastDate={dayText(jordanNow())}
      button={t('General.Next')}
      onSubmit={submit}
      isBusy={isBusy}
    />
  )
}
