import { useState } from 'react'
import { t } from '../../i18n'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'

/** The button that starts the update, with the terms that must be agreed to first. */
export function StartUpdate({ onStart }: { onStart: () => void }) {
  const [hasAgreed, setAgreed] = useState(false)
  const [isReading, setReading] = useState(false)
  const terms = t('UpdateKYCNew.IagreewithtermsandconditionsforUpdateMyInformation')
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
        value={hasAgreed}
        onChange={setAgreed}
      />
      <VQButton
        type="solid"
        title={t('UpdateKYCNew.StartUpdate')}
        disabled={!hasAgreed}
        onPress={onStart}
      />
      <TermsAndConditionsSheet
        screenName="UpdateKYCWorkInfo"
        screenType="1=>TermsAndConditions"
        visible={isReading}
        onClose={() => setReading(false)}
      />
    </>
  )
}
