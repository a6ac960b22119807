/*
 * Lets the new holder accept or decline CliQ, with two ways out of the page. Agreeing leads to the
 * next page of the draft, but only once the terms are ticked. Declining needs no tick and starts
 * opening the wallet from here. The terms can be read in a sheet over the page.
 */
import Zap from 'lucide/dist/esm/icons/zap.mjs'
import { useContext, useState } from 'react'
import { ScrollView } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Notice } from '../../shared/components/pages/Notice'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { classicRegistration } from './pages'
import { useWalletOpening } from './useWalletOpening'

/** Offers CliQ to the new holder, who may do without it. */
export function CliqApprove() {
  const { say } = useContext(MessageContext)
  // Only declining runs as a step here, so isBusy drives the spinner of that button alone.
  const { isBusy, run } = useStep()
  const openWallet = useWalletOpening()
  // Opened by a press on the title of the check box and closed by the sheet itself.
  const [isReading, setReading] = useState(false)
  const { field, values, next } = useDraftPage(classicRegistration, 'CliqApprove')

  // The button stays enabled without the tick, and a press then explains what is lacking. The tick
  // is read from the draft, where the check box writes it, so no second copy has to be kept in
  // step.
  const agree = () => {
    if (values.cliq.isAgreed) return next()
    say({ icon: 'error', title: t('profile.PleaseTryAgain'), text: t('profile.ApproveCliqTerms') })
  }
  return (
    <BaseScreen>
      <TobNavBar />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Notice
          fills
          art={<IconArt of={Zap} size={160} />}
          heading={t('profile.CliqReg')}
          text={t('profile.CliqDes')}
        >
          <CheckBox
            {...field('cliq.isAgreed')}
            title={`${t('profile.approve')} ${t('profile.TermsAndConditions')}`}
            onTitlePress={() => setReading(true)}
            containerStyle={{ justifyContent: 'center' }}
          />
          <VQButton type="solid" title={t('profile.agree')} onPress={agree} />
          <VQButton
            type="outline"
            title={t('profile.disagree')}
            loading={isBusy}
            onPress={() => void run(openWallet)}
          />
        </Notice>
      </ScrollView>
      <TermsAndConditionsSheet
        screenName="Cliq"
        screenType="1=>TermsAndConditions"
        isModalVisible={isReading}
        toggleModal={() => setReading(false)}
      />
    </BaseScreen>
  )
}
