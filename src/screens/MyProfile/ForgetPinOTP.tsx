import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { PinCodeEntry } from '../../shared/components/fields/PinCodeEntry'
import { holderNow } from '../../store/store'
import type { ProfileStackRoutes } from './routes'

/** Takes the code for a new PIN. The server looks at it together with the PIN. */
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
