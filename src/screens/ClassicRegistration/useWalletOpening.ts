import { useNavigation } from '@react-navigation/core'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { EncryptData } from '../../services/core/encryption'
import { RegisterWallet } from '../../services/preLoginServices'
import { noAnswer } from '../../shared/messages'
import type { Work } from '../../shared/steps'
import { useDraft } from '../../shared/useDraft'
import { fillRegistrationForm } from '../../store/classicForms'
import { openingOf } from '../Registration/openingOf'
import type { ClassicStackRoutes } from './routes'

/**
 * Opens the wallet of a submitted registration, with CliQ or without. After a lost response, asks the server
 * whether the number has a wallet.
 */
export function useWalletOpening() {
  const { now } = useDraft(fillRegistrationForm)
  const navigation = useNavigation<Navigation<ClassicStackRoutes>>()

  return async ({ wait, tell }: Parameters<Work>[0], cliq?: { alias: string }) => {
    const { referenceId, password, wallet_number: MSISDN } = now()
    const hasCliq = cliq ? '1' : '0'
    const opened = await openingOf(
      wait,
      () =>
        RegisterWallet({
          registrationID: referenceId,
          password: EncryptData(password),
          IsCliqTCAgreed: hasCliq,
          AddCliqService: hasCliq,
          alias: cliq?.alias ?? '',
        }),
      MSISDN,
    )
    if (opened.outcome === 'done') return () => navigation.navigate('ConfirmationKYC')
    if (opened.outcome === 'unknown') return tell(noAnswer())
    tell({
      icon: 'error',
      title: t('Registration.FailedRegistration'),
      text: opened.message || t('Registration.ErrorWhileRegistration'),
    })
  }
}
