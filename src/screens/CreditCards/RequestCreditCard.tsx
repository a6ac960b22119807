import { useEffect } from 'react'
import type { Navigation, ScreenProps } from '../../navigation/routes'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Spinner } from '../../shared/components/motion/Spinner'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { useAnswer } from '../../shared/useAnswer'
import { allCards, fetchCreditCards } from '../../store/cardSlices'

/** Opens the holder's credit cards, or the application if there are none. */
export function RequestCreditCard({ navigation }: ScreenProps<'RequestCreditCard'>) {
  const answer = useAnswer(fetchCreditCards, allCards)
  const { data: cards, isLoading } = answer
  const hasCards = !!cards?.length
  // Wait for the reload: the stored list may be outdated.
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
