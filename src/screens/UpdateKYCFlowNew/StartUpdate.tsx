import { useState } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { wayOf } from '../../shared/draftPages'
import { begin } from './begin'
import { kycUpdate } from './pages'
import type { KycUpdateStackRoutes } from './routes'

type Props = { inquiry: RequiredFieldsKYC; navigation: Navigation<KycUpdateStackRoutes> }

/** Leads to the first page that is due, once the holder agrees to the terms. */
export function StartUpdate({ inquiry, navigation }: Props) {
  const [hasAgreed, setAgreed] = useState(false)
  const [isReading, setReading] = useState(false)
  const terms = t('UpdateKYCNew.IagreewithtermsandconditionsforUpdateMyInformation')
  const start = async () => {
    const update = await begin(inquiry)
    navigation.navigate(wayOf(kycUpdate, update).way[0]!.name)
  }
  return (
    <>
      <CheckBox
        label={`${t('NewRegistration.agree')}${terms}`}
        title={
          <>
            {t('NewRegistration.agree')}
            <TextLink onPress={() => setReading(true)}>{terms}</TextLink>
          </>
        }
        selected={hasAgreed}
        onChange={setAgreed}
      />
      <VQButton
        type="solid"
        title={t('UpdateKYCNew.StartUpdate')}
        disabled={!hasAgreed}
        onPress={() => void start()}
      />
      <TermsAndConditionsSheet
        screenName="UpdateKYCWorkInfo"
        screenType="1=>TermsAndConditions"
        isModalVisible={isReading}
        toggleModal={() => setReading(false)}
      />
    </>
  )
}
