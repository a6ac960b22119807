import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { PinCodeEntry } from '../../shared/components/fields/PinCodeEntry'
import { holderNow } from '../../store/store'
import type { ProfileStackRoutes } from './routes'

/** Asks for the code to set a new PIN. It is sent together with the PIN, and checked only then. */
export default function ForgetPinOTP({
  navigation,
  route,
}: ScreenProps<'ForgetPinOTP', ProfileStackRoutes>) {
  const { dateOfBirth, nationalDocumentNumber } = route.params
  return (
    <PinCodeEntry
      title={t('profile.setPin')}
      send={() =>
        InitiateSetPINWithValidation({
          BirthDate: dateOfBirth,
          IdValue: nationalDocumentNumber,
          MSISDN: holderNow().walletId,
        })
      }
      onCode={(pinOTP) => navigation.navigate('ResetPin', { pinOTP })}
    />
  )
}
