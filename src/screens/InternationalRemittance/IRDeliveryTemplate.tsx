import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { CodeItem, DeliveryTemplateField } from '../../services/remittances'
import { recordsOf, type AskedField } from '../../shared/askedFields'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { LoadingMark } from '../../shared/components/motion/LoadingMark'
import { LostAnswer } from '../../shared/components/lists/LostAnswer'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useAnswer } from '../../shared/useAnswer'
import { useForm } from '../../shared/useForm'
import { fetchDeliveryTemplate } from '../../store/remittanceSlices'
import { useAppDispatch } from '../../store/store'
import { numberReplaceRegEx, specialCharsReplaceRegEx } from '../../utils/inputRules'
import { readPath } from '../../utils/paths'
import type { RemittanceStackRoutes } from './routes'
import { useDraft } from './useDraft'

type Props = { navigation: Navigation<RemittanceStackRoutes> }
/** By the codes of the fields: what was typed, or the row that was chosen. */
type Answers = Record<string, string | CodeItem | null>

/** Asks what the partner must know to pay out in the chosen way, such as a bank account. */
export function IRDeliveryTemplate({ navigation }: Props) {
  const dispatch = useAppDispatch()
  const { draft } = useDraft()
  const place = {
    CountryCode: draft.Country?.Code ?? '',
    CurrencyCode: draft.Currency?.Code ?? '',
    TemplateID: draft.DeliveryService?.TemplateID ?? '',
  }
  const answer = useAnswer(Object.values(place), () => dispatch(fetchDeliveryTemplate(place)))
  if (answer.data) return <Template fields={answer.data} navigation={navigation} />
  return (
    <FormScreen title={t('IRFlow.DeliveryTemplate')}>
      {answer.isLoading ? (
        <View style={styles.loading}>
          <LoadingMark />
        </View>
      ) : (
        <LostAnswer answer={answer} />
      )}
    </FormScreen>
  )
}

function askedOf(field: DeliveryTemplateField): AskedField<Answers> {
  const { Code: name, DisplayName, ExpectedDataType, ExpectedData, ISMandatory } = field
  const common = {
    name,
    title: DisplayName,
    required: ISMandatory === 'Yes' ? t('IRFlow.EnterField', { field: DisplayName }) : undefined,
  }
  if (ExpectedDataType.startsWith('COMBO'))
    return {
      ...common,
      as: 'pick',
      placeholder: t('IRFlow.Choose', { field: DisplayName }),
      rows: typeof ExpectedData === 'string' ? [] : ExpectedData,
      show: 'Description',
    }
  const isNumber = ExpectedDataType === 'DIGIT'
  const clean = isNumber ? numberReplaceRegEx : specialCharsReplaceRegEx
  return {
    ...common,
    as: 'text',
    placeholder: t('IRFlow.Fill', { field: DisplayName }),
    keyboardType: isNumber ? 'number-pad' : undefined,
    maxLength: 50,
    filter: (typed) => clean(String(typed)),
  }
}

/** The fields that were answered, as the partner takes them. */
const answersOf = (fields: DeliveryTemplateField[], answers: Answers): DeliveryTemplateField[] =>
  fields.flatMap((field) => {
    const answer = readPath(answers, field.Code) as Answers[string]
    if (!answer) return []
    const isTyped = typeof answer === 'string'
    const { Code, ExpectedData, DisplayName, ExpectedDataCount, ExpectedDataType, ISMandatory } =
      field
    return {
      Code,
      ValDescription: isTyped ? '' : answer.Description,
      Value: isTyped ? answer : answer.Code,
      ExpectedData,
      DisplayName,
      ExpectedDataCount,
      ExpectedDataType,
      ISMandatory,
    }
  })

function Template({ fields, navigation }: Props & { fields: DeliveryTemplateField[] }) {
  const { add } = useDraft()
  const asked = fields.map(askedOf)
  const form = useForm({
    initial: {} as Answers,
    fields: recordsOf(asked),
    onSubmit: async (answers) => {
      await add({ ExtraData: answersOf(fields, answers) })
      navigation.navigate('Amount')
    },
  })
  return (
    <FormScreen
      title={t('IRFlow.DeliveryTemplate')}
      footer={<VQButton type="solid" title={t('General.Next')} onPress={form.submit} />}
    >
      <FormFields asked={asked} form={form} />
    </FormScreen>
  )
}

const styles = StyleSheet.create({ loading: { margin: 'auto' } })
