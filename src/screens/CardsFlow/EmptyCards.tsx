import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { LostAnswer } from '../../shared/components/lists/LostAnswer'
import { Notice } from '../../shared/components/pages/Notice'
import { PulledPage } from '../../shared/components/pages/PulledPage'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { fetchRudazaCardsList } from '../../store/cardSlices'
import { useAppDispatch, useAppSelector } from '../../store/store'
import { CARD_HEIGHT, CARD_WIDTH } from './CardFace'
import { CardsViewComponent } from './CardsViewComponent'
import type { CardStackRoutes } from './routes'
import { useActiveOnly } from './useActiveOnly'

const allCards = { Status: '0' }

/** The way into the cards: the holder's deck, or how to get a first card. */
export default function EmptyCards({
  navigation,
  route,
}: ScreenProps<'EmptyCards', CardStackRoutes>) {
  const isCredit = !!route.params?.isCreditCardScreen
  const dispatch = useAppDispatch()
  const { RudazaCardList, loading, trouble } = useAppSelector((state) => state.rudazaCardList)
  const { CreditCardsList } = useAppSelector((state) => state.creditCardsList)
  const { whenActive, notice } = useActiveOnly()
  const load = () => dispatch(fetchRudazaCardsList(allCards))
  useEffect(() => {
    if (!isCredit) void dispatch(fetchRudazaCardsList(allCards))
  }, [dispatch, isCredit])

  const cards = isCredit ? CreditCardsList : RudazaCardList
  if (cards?.length)
    return (
      <CardsViewComponent
        kind={isCredit ? 'CreditCard' : 'DebitCard'}
        cards={cards}
        navigation={navigation}
      />
    )
  // An empty list says that no answer came yet; a wallet without cards has none at all.
  const isUnknown = !isCredit && !!RudazaCardList
  return (
    <BaseScreen>
      <TobNavBar title={t('cards.myCard')} />
      <PulledPage onRefresh={() => void load()} contentContainerStyle={styles.page}>
        {isUnknown && trouble !== undefined && !loading ? (
          <LostAnswer answer={{ trouble, reload: async () => void (await load()) }} />
        ) : isUnknown ? (
          <Skeleton style={styles.waiting} />
        ) : (
          <Notice
            fills
            art={<IconArt of={CreditCard} size={160} />}
            heading={t('cards.noCards')}
            text={t('cards.cardsDes')}
          >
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
          </Notice>
        )}
      </PulledPage>
      {notice}
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  // The bar of the home tabs lies over the end of the page.
  page: { flexGrow: 1, paddingBottom: 100 },
  waiting: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    alignSelf: 'center',
    marginTop: space.l,
  },
})
