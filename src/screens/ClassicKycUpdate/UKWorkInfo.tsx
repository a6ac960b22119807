import { useContext, useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import { getWalletIsUnderReview } from '../../services/walletStatus'
import { sendRecord } from '../../session/sendRecord'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { space } from '../../shared/theme'
import { useDraft } from '../../shared/useDraft'
import { useDraftPage } from '../../shared/useDraftPage'
import { useStep } from '../../shared/useStep'
import { fillUpdateKYC } from '../../store/classicForms'
import { holderNow } from '../../store/store'
import { ClassicFormPage } from '../ClassicRegistration/ClassicFormPage'
import { bodyOf } from './body'
import { classicUpdate } from './pages'
import { useWayBack } from './useWayBack'

/** Asks for the holder's work, then submits the whole record. */
export function UKWorkInfo() {
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const [hasAgreed, setAgreed] = useState(false)
  const [isReading, setReading] = useState(false)
  const { now } = useDraft(fillUpdateKYC)
  const page = useDraftPage(classicUpdate, 'UKWorkInfo', {
    onSubmit: (_, next) => {
      if (!hasAgreed)
        return say({
          icon: 'reject',
          title: t('UpdateKYC.Terms'),
          text: t('UpdateKYC.AgreeFirst'),
        })
      run(async ({ ask, wait }) => {
        // `now()` has the whole record. `page.answers` lacks the data that no page asks for.
        await sendRecord({ ask, wait }, bodyOf(now()), {
          // The renewed session shows whether the update arrived although its response was lost.
          onRead: () => getWalletIsUnderReview(holderNow().walletStatus) && next(),
        })
        return next
      })
    },
  })
  return (
    <ClassicFormPage
      page={page}
      title={t('UpdateKYC.Title')}
      onBack={useWayBack()}
      heading={t('Registration.WorkInformation').trim()}
      button={t('Login.Submit')}
      isBusy={isBusy}
    >
      <View style={{ marginHorizontal: 10, marginTop: space.l }}>
        <CheckBox
          value={hasAgreed}
          onChange={setAgreed}
          title={
            t('Registration.AgreeToRegistrationTermsAndConditions') +
            t('Registration.TermsAndConditions')
          }
          onTitlePress={() => setReading(true)}
        />
      </View>
      <TermsAndConditionsSheet
        screenName="UpdateKYCWorkInfo"
        screenType="1=>TermsAndConditions"
        visible={isReading}
        onClose={() => setReading(false)}
      />
    </ClassicFormPage>
  )
}
