import { useEffect, useEffectEvent } from 'react'
import { t } from '../../i18n'
import type { Navigation, ScreenProps } from '../../navigation/routes'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Spinner } from '../../shared/components/motion/Spinner'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { useAnswer } from '../../shared/useAnswer'
import { allCards, fetchCreditCards } from '../../store/cardSlices'

type Props = ScreenProps<'RequestCreditCard'>

const rootOf = ({ navigation }: Props) => navigation.getParent<Navigation>() ?? navigation
const showCards = (props: Props) =>
  rootOf(props).replace('EmptyCards', { isCreditCardScreen: true })
const apply = (props: Props) =>
  rootOf(props).replace('CreditCardRequestRevampSlackScreen', undefined)

/** Opens the holder's credit cards, or the application if there are none. */
export function RequestCreditCard(props: Props) {
  const answer = useAnswer(fetchCreditCards, allCards)
  const { data: cards, isLoading, trouble } = answer
  const hasCards = !!cards?.length
  // Wait for the reload: the stored list may be outdated.
  const isKnown = !!cards && !isLoading
  const open = useEffectEvent(() => (hasCards ? showCards(props) : apply(props)))
  useEffect(() => {
    if (isKnown) open()
  }, [isKnown, hasCards])
  return (
    <BaseScreen>
      <TobNavBar />
      <AnswerView
        answer={answer}
        alternatives={
          // The server may refuse the list because the holder has no card yet.
          trouble?.outcome === 'refused' && (
            <VQButton
              type="outline"
              title={t('CreditCards.RequestCard')}
              onPress={() => apply(props)}
            />
          )
        }
      >
        {() => <Spinner size="large" style={{ margin: 'auto' }} />}
      </AnswerView>
    </BaseScreen>
  )
}
