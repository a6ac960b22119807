import { useContext, useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { useDraftPage } from '../../shared/useDraftPage'
import { remittance } from './pages'
import { paymentOf } from './paymentOf'
import type { RemittanceStackRoutes } from './routes'

/** Asks for the relationship to the receiver, the purpose, and the agreement to the terms. */
export function RelationshipDetails({
  navigation,
}: {
  navigation: Navigation<RemittanceStackRoutes>
}) {
  const { say } = useContext(MessageContext)
  const [opened, setOpened] = useState<'International' | 'fraud'>()
  const page = useDraftPage(remittance, 'RelationshipDetails', {
    onSubmit(answers) {
      const { hasAgreed, isWarned, isKept } = answers
      const missing = !hasAgreed
        ? t('IRFlow.PleaseMakeSureThatYouReadAndAgreedOnTermsAndConditions')
        : !isWarned && t('IRFlow.PleaseMakeSureThatYouReadTheFraudWarningMessage')
      if (missing) return say({ icon: 'error', text: missing })
      navigation.navigate('PaymentScreen', { dataToProcess: paymentOf(answers, isKept ? 1 : 0) })
    },
  })

  return (
    <FormScreen
      title={t('IRFlow.RelationshipDetails')}
      heading={t('IRFlow.RelationshipDetails')}
      footer={<VQButton type="solid" title={t('IRFlow.Submit')} onPress={page.submit} />}
    >
      <FormFields asked={page.asked} form={page} />
      <View>
        <CheckBox title={t('IRFlow.AddRecipientFavorite')} {...page.field('isKept')} />
        <CheckBox
          title={t('IRFlow.IHaveReadAndAgree')}
          onTitlePress={() => setOpened('International')}
          {...page.field('hasAgreed')}
        />
        <CheckBox
          title={t('IRFlow.PleaseMakeSureThatYouReadTheFraudWarningMessage')}
          onTitlePress={() => setOpened('fraud')}
          {...page.field('isWarned')}
        />
      </View>
      {(['International', 'fraud'] as const).map((screenName) => (
        <TermsAndConditionsSheet
          key={screenName}
          screenName={screenName}
          screenType="1=>TermsAndConditions"
          visible={opened === screenName}
          onClose={() => setOpened(undefined)}
        />
      ))}
    </FormScreen>
  )
}
