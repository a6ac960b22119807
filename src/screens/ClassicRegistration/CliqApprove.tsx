import { useState } from 'react'
import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { CliqOffer } from '../MyProfile/cliq/CliqOffer'
import { classicRegistration } from './pages'
import { useWalletOpening } from './useWalletOpening'

/** Offers CliQ for the new wallet. Declining opens the wallet without it. */
export function CliqApprove() {
  const { isBusy, run } = useStep()
  const openWallet = useWalletOpening()
  const [isReading, setReading] = useState(false)
  const { field, values, next } = useDraftPage(classicRegistration, 'CliqApprove')
  return (
    <>
      <CliqOffer
        terms={{
          ...field('cliq.isAgreed'),
          value: values.cliq.isAgreed,
          title: `${t('profile.approve')} ${t('profile.TermsAndConditions')}`,
          onTitlePress: () => setReading(true),
        }}
        button={t('profile.agree')}
        onAgreed={next}
      >
        <VQButton
          type="outline"
          title={t('profile.disagree')}
          loading={isBusy}
          onPress={() => void run(openWallet)}
        />
      </CliqOffer>
      <TermsAndConditionsSheet
        screenName="Cliq"
        screenType="1=>TermsAndConditions"
        visible={isReading}
        onClose={() => setReading(false)}
      />
    </>
  )
}
