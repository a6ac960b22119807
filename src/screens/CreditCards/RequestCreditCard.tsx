import { useEffect } from 'react'
import type { Navigation, ScreenProps } from '../../navigation/routes'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Spinner } from '../../shared/components/motion/Spinner'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { useAnswer } from '../../shared/useAnswer'
import { allCards, fetchCreditCards } from '../../store/cardSlices'

/** Leads who has a credit card to it, and all others to the application. */
export function RequestCreditCard({ navigation }: ScreenProps<'RequestCreditCard'>) {
  const answer = useAnswer(fetchCreditCards, allCards)
  const { data: cards, isLoading } = answer
  const hasCards = !!cards?.length
  // The list that the store had may be older than the first card, or than the end of the last one.
  const isKnown = !!cards && !isLoading
  useEffect(() => {
    if (!isKnown) return
    const root = navigation.getParent<Navigation>() ?? navigation
    if (hasCards) root.replace('EmptyCards', { isCreditCardScreen: true })
    else root.replace('CreditCardRequestRevampSlackScreen', undefined)
  }, [isKnown, hasCards, navigation])
  return (
    <BaseScreen>
      <TobNavBar />
      <AnswerView answer={answer}>
        {() => <Spinner size="large" style={{ margin: 'auto' }} />}
      </AnswerView>
    </BaseScreen>
  )
}
