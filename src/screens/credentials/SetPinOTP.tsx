import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { PinCodeEntry } from '../../shared/components/fields/PinCodeEntry'

export default function SetPinOTP({ navigation, route }: ScreenProps<'SetPinOTPShared'>) {
  const { walletNumber = '', dateOfBirth, nationalDocumentNumber } = route.params
  return (
    <PinCodeEntry
      title={t('Login.ResetPINTitle')}
      send={() =>
        InitiateSetPINWithValidation({
          BirthDate: dateOfBirth,
          IdValue: nationalDocumentNumber,
          MSISDN: walletNumber,
        })
      }
      onCode={(pinOTP) => navigation.navigate('SetNewPinShared', { ...route.params, pinOTP })}
    />
  )
}
