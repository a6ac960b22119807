import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs'
import ChevronUp from 'lucide/dist/esm/icons/chevron-up.mjs'
import CircleQuestionMark from 'lucide/dist/esm/icons/circle-question-mark.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { FAQQuestion, type FaqItem } from '../../services/questions'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { Icon } from '../../shared/components/content/Icon'
import { SearchedList } from '../../shared/components/lists/SearchedList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { Footer } from '../../shared/components/pages/Footer'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { htmlText } from '../../utils/htmlText'
import { CallUsPopup } from './CallUsPopup'

const keyOf = ({ question }: FaqItem) => question.english

/** Frequently asked questions. One answer is open at a time. The server has the texts in English only. */
export default function FAQs() {
  const questions = useAnswer(FAQQuestion)
  const [open, setOpen] = useState('')
  const [isCalling, setCalling] = useState(false)
  return (
    <BaseScreen>
      <TobNavBar title={t('profile.FAQs')} />
      <View style={styles.page}>
        <SearchedList
          answer={questions}
          header={
            <View style={styles.heading}>
              <Heading>{t('profile.HowtoSearch')}</Heading>
            </View>
          }
          textsOf={(row) => [row.question.english]}
          keyOf={keyOf}
          renderRow={(row) => (
            <Question
              row={row}
              isOpen={open === keyOf(row)}
              onPress={() => setOpen(open === keyOf(row) ? '' : keyOf(row))}
            />
          )}
          empty={{ icon: CircleQuestionMark, title: t('profile.FAQs') }}
        />
      </View>
      <Footer>
        <VQButton type="solid" title={t('profile.CallUs')} onPress={() => setCalling(true)} />
      </Footer>
      <CallUsPopup
        visible={isCalling}
        headerTitle={t('profile.CallUs')}
        onClose={() => setCalling(false)}
      />
    </BaseScreen>
  )
}

type QuestionProps = { row: FaqItem; isOpen: boolean; onPress: () => void }

const Question = ({ row, isOpen, onPress }: QuestionProps) => (
  <Touchable aria-expanded={isOpen} onPress={onPress} style={styles.question}>
    <View style={styles.row}>
      <AppText bold={isOpen} color={ink.strong} style={{ flex: 1 }}>
        {row.question.english}
      </AppText>
      <Icon of={isOpen ? ChevronUp : ChevronDown} size={20} color={ink.soft} />
    </View>
    {isOpen && (
      <AppText color={ink.soft} mt={space.s}>
        {htmlText(row.answer.english)}
      </AppText>
    )}
  </Touchable>
)

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: space.l },
  heading: { paddingHorizontal: space.xl },
  question: {
    marginHorizontal: space.xl,
    paddingVertical: space.l,
    borderBottomWidth: 1,
    borderBottomColor: ink.hairline,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
})
