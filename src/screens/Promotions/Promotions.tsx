import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { Segments } from '../../shared/components/choices/Segments'
import { ArtPage } from '../../shared/components/pages/ArtPage'
import { useAnswer } from '../../shared/useAnswer'
import { allCards, fetchRudazaCardsList } from '../../store/cardSlices'
import { OffersTab } from './OffersTab'
import { ProOffers } from './ProOffers'
import type { OffersRoutes } from './routes'

/** The offers of shops by category. Shown as a tab of the home page and as a separate page. */
export function Promotions({ navigation }: ScreenProps<'Promotions', OffersRoutes>) {
  const cards = useAnswer(fetchRudazaCardsList, allCards)
  const isTab = navigation.getParent()?.getState().type === 'tab'
  return (
    <ArtPage title={t('Promotion.offers')} onBack={isTab ? undefined : () => navigation.goBack()}>
      <Segments
        tabs={[
          { title: t('Promotion.offers'), content: <OffersTab navigation={navigation} /> },
          {
            title: t('Promotion.ProOffers'),
            content: <ProOffers navigation={navigation} cards={cards} />,
          },
        ]}
      />
    </ArtPage>
  )
}
