import { useContext, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { CodeItem } from '../../services/remittances'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { PickField } from '../../shared/components/fields/PickField'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { messageOf } from '../../shared/messages'
import { useForm } from '../../shared/useForm'
import { fetchReasons, fetchRecipientRelationship } from '../../store/remittanceSlices'
import { useAppDispatch } from '../../store/store'
import { specialCharsReplaceRegEx } from '../../utils/inputRules'
import { required } from '../../utils/rules'
import { paymentOf } from './paymentOf'
import type { RemittanceStackRoutes } from './routes'
import { useDraft } from './useDraft'
import { useRowsOf } from './useRowsOf'

/** Why the money is sent, and what the holder has to know before. */
export function RelationshipDetails({
  navigation,
}: {
  navigation: Navigation<RemittanceStackRoutes>
}) {
  const dispatch = useAppDispatch()
  const { setMessage } = useContext(MessageContext)
  const { draft, add } = useDraft()
  const rowsOf = useRowsOf()
  const [opened, setOpened] = useState<'International' | 'fraud'>()
  useEffect(() => {
    void dispatch(fetchRecipientRelationship())
    void dispatch(fetchReasons())
  }, [dispatch])

  const { field, submit } = useForm({
    initial: {
      relationshipRecipient: null as CodeItem | null,
      purposeTransaction: null as CodeItem | null,
      wuNumber: '',
      isKept: false,
      hasAgreed: false,
      isWarned: false,
    },
    fields: {
      relationshipRecipient: { rules: [required(t('IRFlow.relationshipError'))] },
      purposeTransaction: { rules: [required(t('IRFlow.PurposeError'))] },
      wuNumber: { filter: specialCharsReplaceRegEx },
    },
    onSubmit: async (values) => {
      const missing = !values.hasAgreed
        ? t('IRFlow.PleaseMakeSureThatYouReadAndAgreedOnTermsAndConditions')
        : !values.isWarned && t('IRFlow.PleaseMakeSureThatYouReadTheFraudWarningMessage')
      if (missing) return setMessage(messageOf('error', '', missing))
      const why = {
        RecipientRelationship: values.relationshipRecipient!,
        reasonForSending: values.purposeTransaction!,
        WUNumber: values.wuNumber,
      }
      await add(why)
      navigation.navigate('PaymentScreen', {
        dataToProcess: paymentOf({ ...draft, ...why }, values.isKept ? 1 : 0),
      })
    },
  })

  return (
    <FormScreen
      title={t('IRFlow.RelationshipDetails')}
      heading={t('IRFlow.RelationshipDetails')}
      footer={<VQButton type="solid" title={t('IRFlow.Submit')} onPress={submit} />}
    >
      <PickField
        title={t('IRFlow.RelationshipWithRecipient')}
        placeholder={t('IRFlow.SelectTheRelationship')}
        listTitle={t('IRFlow.SelectTheRelationship')}
        rows={rowsOf(fetchRecipientRelationship)}
        show="Description"
        {...field('relationshipRecipient')}
      />
      <PickField
        title={t('IRFlow.PurposeOfTransaction')}
        placeholder={t('IRFlow.SelectYourOption').trim()}
        listTitle={t('IRFlow.SelectYourOption').trim()}
        rows={rowsOf(fetchReasons)}
        show="Description"
        {...field('purposeTransaction')}
      />
      <VQTextField
        type="input"
        title={t('IRFlow.WUNumber')}
        placeholder={t('IRFlow.WUNumber')}
        isFocus
        maxLength={15}
        {...field('wuNumber')}
      />
      <View style={styles.boxes}>
        <CheckBox title={t('IRFlow.AddRecipientFavorite')} {...field('isKept')} />
        <CheckBox
          title={t('IRFlow.IHaveReadAndAgree')}
          onTitlePress={() => setOpened('International')}
          {...field('hasAgreed')}
        />
        <CheckBox
          title={t('IRFlow.PleaseMakeSureThatYouReadTheFraudWarningMessage')}
          onTitlePress={() => setOpened('fraud')}
          {...field('isWarned')}
        />
      </View>
      {(['International', 'fraud'] as const).map((screenName) => (
        <TermsAndConditionsSheet
          key={screenName}
          screenName={screenName}
          screenType="1=>TermsAndConditions"
          isModalVisible={opened === screenName}
          toggleModal={() => setOpened(undefined)}
        />
      ))}
    </FormScreen>
  )
}

const styles = StyleSheet.create({ boxes: { marginHorizontal: 10 } })
