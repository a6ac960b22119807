import PartyPopper from 'lucide/dist/esm/icons/party-popper.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { resetTo } from '../../navigation/navigationRef'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { classicRegistration } from './pages'
import { identityOf } from './registrationObject'

/** Says that the wallet is open and leads to its PIN. Otherwise the first sign-in asks for the PIN. */
export function ConfirmationKYC() {
  const { isBusy, run } = useStep()
  const { answers, change, next } = useDraftPage(classicRegistration, 'ConfirmationKYC')
  const { wallet_number: MSISDN } = answers
  const askForCode = () =>
    run(async ({ ask }) => {
      await ask(InitiateSetPINWithValidation({ MSISDN, ...identityOf(answers) }))
      change({ PIN_OTP: '' })
      return next
    })
  return (
    <NoticeScreen
      art={<IconArt of={PartyPopper} tone="green" size={180} />}
      heading={t('Registration.Congrats')}
      button={t('Registration.Next')}
      isBusy={isBusy}
      onPress={() => void askForCode()}
      onClose={() =>
        resetTo('LoginStackScreen', { screen: 'WalletNumber', params: { walletNumber: MSISDN } })
      }
    >
      {t('Registration.FewMoreInfo')}
    </NoticeScreen>
  )
}
