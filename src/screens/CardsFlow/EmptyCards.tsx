import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import { StyleSheet } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { CardRecord } from '../../services/cards'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Notice } from '../../shared/components/pages/Notice'
import { PulledPage } from '../../shared/components/pages/PulledPage'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { useAnswer, type Answered } from '../../shared/useAnswer'
import { allCards, fetchCreditCards, fetchRudazaCardsList } from '../../store/cardSlices'
import { useCardSize } from './CardFace'
import { CardsViewComponent } from './CardsViewComponent'
import type { CardStackRoutes } from './routes'
import { useActiveOnly } from './useActiveOnly'

/** First screen of the cards: the holder's cards, or the ways to get one. */
export default function EmptyCards({
  navigation,
  route,
}: ScreenProps<'EmptyCards', CardStackRoutes>) {
  const isCredit = !!route.params?.isCreditCardScreen
  const size = useCardSize()
  const { whenActive, notice } = useActiveOnly()
  const prepaid = useAnswer(fetchRudazaCardsList, allCards, { isReady: !isCredit })
  const credit = useAnswer(fetchCreditCards, allCards, { isReady: isCredit })
  const answer: Answered<CardRecord[] | null> = isCredit ? credit : prepaid
  const cards = answer.data
  if (cards?.length)
    return (
      <CardsViewComponent
        kind={isCredit ? 'CreditCard' : 'DebitCard'}
        cards={cards}
        navigation={navigation}
      />
    )
  const waysToGetOne = (
    <>
      <VQButton
        type="outline"
        title={t('cards.linkCard')}
        onPress={whenActive(() => navigation.navigate('LinkCard'))}
      />
      <VQButton
        type="outline"
        title={t('cards.RequestPrepaidCard')}
        onPress={whenActive(() => navigation.navigate('AddEditPrepaidCard'))}
      />
    </>
  )
  return (
    <BaseScreen>
      <TobNavBar title={t('cards.myCard')} />
      <PulledPage onRefresh={() => void answer.reload()} contentContainerStyle={styles.page}>
        <AnswerView
          answer={answer}
          waiting={[styles.waiting, size]}
          // The server may refuse the list to a holder without a card, who must still get the first one.
          alternatives={waysToGetOne}
        >
          {() => (
            <Notice
              fills
              art={<IconArt of={CreditCard} size={160} />}
              heading={t('cards.noCards')}
              text={t('cards.cardsDes')}
            >
              {waysToGetOne}
            </Notice>
          )}
        </AnswerView>
      </PulledPage>
      {notice}
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  // The tab bar covers the end of the page.
  page: { flexGrow: 1, paddingBottom: 100 },
  waiting: { alignSelf: 'center', marginTop: space.l },
})
