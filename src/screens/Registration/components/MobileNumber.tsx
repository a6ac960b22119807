import { useState } from 'react'
import { t } from '../../../i18n'
import { MixpanelLog } from '../../../services/analytics'
import { isValidNumber } from '../../../services/preLoginServices'
import { settings } from '../../../settings'
import { TextLink } from '../../../shared/components/buttons/TextLink'
import { VQTextField } from '../../../shared/components/fields/VQTextField'
import { noAnswer, reasonOf } from '../../../shared/messages'
import { useStep } from '../../../shared/useStep'
import { noWalletMessage } from '../../../utils/noWalletMessage'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

/** Asks for a number without a wallet. The next step sends a verification code to it. */
export function MobileNumber() {
  const { run } = useStep()
  const [taken, setTaken] = useState('')
  const page = useStepPage('MobileNumber', ({ wallet_number: MSISDN }, next) =>
    run(async ({ wait, tell }) => {
      const known = await wait(isValidNumber({ MSISDN }))
      if (known.outcome === 'unknown') return tell(noAnswer())
      // A refusal without a code means that the server didn't check the number.
      if (known.outcome === 'refused' && Number.isNaN(known.code))
        return tell({
          icon: 'error',
          title: t('General.PleaseTryAgain'),
          text: reasonOf(known),
        })
      const isFree = known.outcome === 'refused' && known.message === noWalletMessage(settings)
      if (!isFree) {
        setTaken(MSISDN)
        return page.refuse('wallet_number', t('NewRegistration.MobileError'))
      }
      MixpanelLog('RegistrationStart', { WalletNumber: MSISDN })
      return next
    }),
  )
  const { value, onChange, ...field } = page.field('wallet_number')
  const isTaken = !!taken && taken === value
  return (
    <StepForm
      heading={t('NewRegistration.ConnectWithUs')}
      text={t('NewRegistration.ConnectWithUsDescription')}
      button={t('NewRegistration.SendCode')}
      onPress={page.submit}
      isDisabled={!page.isComplete}
    >
      <VQTextField
        {...field}
        title={t('NewRegistration.Phone Number')}
        placeholder="7X XXX XXXX"
        prefix="+962"
        value={value.slice(1)}
        onChange={onChange}
        keyboardType="number-pad"
        autoComplete="tel-national"
        autoFocus
        returnKeyType="done"
      />
      {isTaken && (
        <TextLink
          onPress={() =>
            page.navigation.navigate('LoginStackScreen', {
              screen: 'WalletNumber',
              params: { walletNumber: value },
            })
          }
        >
          {t('NewRegistration.HaveAnAccountBefore')}
        </TextLink>
      )}
    </StepForm>
  )
}
