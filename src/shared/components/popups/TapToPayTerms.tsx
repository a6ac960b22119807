import { lazy, Suspense, useState } from 'react'
import { t } from '../../../i18n'
import { layers } from '../../theme'
import { TextLink } from '../buttons/TextLink'

const TermsSheet = lazy(async () => {
  const { TermsAndConditionsSheet } = await import('./TermsAndConditionsSheet')
  return { default: TermsAndConditionsSheet }
})

/** The line that a question about tap to pay ends with: `text: <TapToPayTerms />`. */
export function TapToPayTerms() {
  const [isReading, setReading] = useState(false)
  return (
    <>
      {t('TapToPay.ByClickingontheEnablebuttonyouacceptour')}{' '}
      <TextLink onPress={() => setReading(true)}>{t('TapToPay.TermsandConditions')}</TextLink>
      {isReading && (
        <Suspense>
          <TermsSheet
            screenName="TapToPayTermsAndConditions"
            screenType="1=>TermsAndConditions"
            isModalVisible
            toggleModal={() => setReading(false)}
            layer={layers.message}
          />
        </Suspense>
      )}
    </>
  )
}
