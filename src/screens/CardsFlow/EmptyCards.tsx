import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { Navigation, ScreenProps } from '../../navigation/routes'
import type { CardKind, CardRecord } from '../../services/cards'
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
  const kind = route.params?.isCreditCardScreen ? 'CreditCard' : 'DebitCard'
  return <Cards key={kind} kind={kind} navigation={navigation} />
}

type Props = { kind: CardKind; navigation: Navigation<CardStackRoutes> }

function Cards({ kind, navigation }: Props) {
  const isCredit = kind === 'CreditCard'
  const size = useCardSize()
  const { whenActive, notice } = useActiveOnly()
  const prepaid = useAnswer(fetchRudazaCardsList, allCards, { isReady: !isCredit })
  const credit = useAnswer(fetchCreditCards, allCards, { isReady: isCredit })
  const answer: Answered<CardRecord[] | null> = isCredit ? credit : prepaid
  const { data } = answer
  // While the cards are read again after a change, the page of the last ones is only hidden: it holds what was chosen
  // and typed.
  const [cards, setCards] = useState(data)
  if (data !== undefined && data !== cards) setCards(data)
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
  const overview = (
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
  return (
    <>
      {!!cards?.length && (
        <View style={data ? styles.cards : styles.hidden}>
          <CardsViewComponent kind={kind} cards={cards} navigation={navigation} />
        </View>
      )}
      {!data?.length && overview}
    </>
  )
}

const styles = StyleSheet.create({
  // The tab bar covers the end of the page.
  page: { flexGrow: 1, paddingBottom: 100 },
  cards: { flex: 1 },
  hidden: { display: 'none' },
  waiting: { alignSelf: 'center', marginTop: space.l },
})
