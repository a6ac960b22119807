import ArrowUp from 'lucide/dist/esm/icons/arrow-up.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { VQ_CC_SubmitCCRequest } from '../../../services/creditCardServices'
import { UploadFile } from '../../../services/uploadFile'
import { AboveKeyboard } from '../../../shared/components/pages/AboveKeyboard'
import { AppColors } from '../../../shared/colors'
import { IconButton } from '../../../shared/components/buttons/IconButton'
import { ScrollView } from '../../../shared/components/pages/ScrollView'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { Heading } from '../../../shared/components/content/Heading'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { Moving } from '../../../shared/components/motion/Moving'
import { space } from '../../../shared/theme'
import { useDraftPage } from '../../../shared/useDraftPage'
import { fillRequestCreditCard, type RequestCreditCardForm } from '../../../store/flowForms'
import { holderNow } from '../../../store/store'
import type { RequestRoutes } from '../routes'
import { useSubmission } from '../useSubmission'
import { ChoiceList } from './ChoiceList'
import { OTHER_COMPANY, questionnaire, questions } from './pages'
import { requestOf } from './request'

type Props = {
  question: (typeof questions)[number]
  open: (name: string) => void
  navigation: Navigation<RequestRoutes>
}

/** One question. Picking a row opens the next question; fields have a button for that. */
export function Question({ question: { name, text }, open, navigation }: Props) {
  const submit = useSend(navigation)
  const isLast = name === questions.at(-1)!.name
  const page = useDraftPage(questionnaire, name, {
    open,
    onSubmit: (answers, next) => (isLast ? void submit(answers) : next()),
  })
  const [first, ...rest] = page.asked
  const list = first?.as === 'pick' ? first : undefined
  const fields = list ? rest : page.asked
  const pick = (row: object) => {
    page.change({ [name]: row })
    // Other companies need a name, which is asked on this page.
    if (!('Value' in row && row.Value === OTHER_COMPANY)) page.next()
  }
  return (
    <AboveKeyboard>
      <Moving at={{}} from={BELOW} duration={300} style={styles.page}>
        <View style={styles.top}>
          <Heading size="subtitle" style={styles.heading}>
            {t(text)}
          </Heading>
          {name !== questions[0].name && (
            <IconButton
              of={ArrowUp}
              color={AppColors.outlineBlue}
              label={t('CreditCards.QuestionBefore')}
              onPress={() => page.before && open(page.before)}
            />
          )}
        </View>
        {list && (
          <ChoiceList
            label={t(text)}
            rows={list.rows}
            show={list.show}
            chosen={page.values[name as keyof RequestCreditCardForm] as object | null}
            isCompanyList={name === 'companyName'}
            onPick={pick}
          />
        )}
        {!!fields.length && (
          <ScrollView style={!!list && styles.under} contentContainerStyle={styles.fields}>
            <FormFields asked={fields} form={page} />
            <VQButton
              type="solid"
              title={t(isLast ? 'CreditCards.Submit' : 'General.Next')}
              onPress={page.submit}
            />
          </ScrollView>
        )}
      </Moving>
    </AboveKeyboard>
  )
}

/** Returns a function that uploads the photos and sends the application with their paths. */
function useSend(navigation: Navigation<RequestRoutes>) {
  const goHome = () => navigation.navigate('HomeScreen')
  const submit = useSubmission(fillRequestCreditCard, {
    receivedTitle: 'Request Sent!', // English in both languages
    refusedTitle: t('General.RequestError'),
    onReceived: goHome,
    onRefused: goHome,
  })
  return (answers: RequestCreditCardForm) =>
    submit(async (ask) => {
      const holder = holderNow()
      const { securityReport, salarySlip } = answers
      const pictures = [
        { uri: securityReport!.uri, name: '_securityReport' },
        { uri: salarySlip!.uri, name: '_salarySlip' },
      ] as const
      const paths = await ask(UploadFile(pictures, 'CreditCardRequests', holder.walletId ?? ''))
      return () => VQ_CC_SubmitCCRequest(requestOf(answers, holder, paths))
    })
}

const BELOW = { opacity: 0, y: 60 }

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', padding: space.xl, gap: space.m },
  heading: { flex: 1 },
  under: { flexGrow: 0, flexShrink: 0 },
  fields: { paddingVertical: space.m, paddingHorizontal: space.xl, gap: space.s },
})
