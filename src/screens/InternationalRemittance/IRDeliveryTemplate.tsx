import { t } from '../../i18n'
import type { DeliveryTemplateField } from '../../services/remittances'
import type { AskedField } from '../../shared/askedFields'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { LoadingMark } from '../../shared/components/motion/LoadingMark'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Notice } from '../../shared/components/pages/Notice'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useAnswer } from '../../shared/useAnswer'
import { useDraft } from '../../shared/useDraft'
import { useDraftPage } from '../../shared/useDraftPage'
import { fillIRSettings, type IRSettings } from '../../store/flowForms'
import { fetchDeliveryTemplate } from '../../store/remittanceSlices'
import { numberReplaceRegEx, specialCharsReplaceRegEx } from '../../utils/inputRules'
import { readPath } from '../../utils/paths'
import { remittance } from './pages'

type Answers = NonNullable<IRSettings['TemplateAnswers']>

/** Asks for the details that the partner needs for the chosen delivery option, such as a bank account. */
export function IRDeliveryTemplate() {
  const { values: draft } = useDraft(fillIRSettings)
  const place = {
    CountryCode: draft.Country?.Code ?? '',
    CurrencyCode: draft.Currency?.Code ?? '',
    TemplateID: draft.DeliveryService?.TemplateID ?? '',
  }
  const answer = useAnswer(fetchDeliveryTemplate, place)
  if (answer.data) return <Template fields={answer.data} />
  return (
    <FormScreen title={t('IRFlow.DeliveryTemplate')}>
      <AnswerView answer={answer} waiting={<Notice fills art={<LoadingMark />} />}>
        {() => null}
      </AnswerView>
    </FormScreen>
  )
}

function askedOf(field: DeliveryTemplateField): AskedField<IRSettings> {
  const { Code, DisplayName, ExpectedDataType, ExpectedData, ISMandatory } = field
  const common = {
    name: `TemplateAnswers.${Code}` as const,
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
    filter: (typed: unknown) => clean(String(typed)),
  }
}

/** The answered fields, in the partner's format. */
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
      Value: isTyped ? answer : specialCharsReplaceRegEx(answer.Code),
      ExpectedData,
      DisplayName,
      ExpectedDataCount,
      ExpectedDataType,
      ISMandatory,
    }
  })

function Template({ fields }: { fields: DeliveryTemplateField[] }) {
  const page = useDraftPage(remittance, 'IRDeliveryTemplate', {
    asked: fields.map(askedOf),
    onSubmit({ TemplateAnswers = {} }, next) {
      page.change({ ExtraData: answersOf(fields, TemplateAnswers) })
      next()
    },
  })
  return (
    <FormScreen
      title={t('IRFlow.DeliveryTemplate')}
      footer={<VQButton type="solid" title={t('General.Next')} onPress={page.submit} />}
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
