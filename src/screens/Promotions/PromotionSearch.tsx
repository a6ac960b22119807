import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import Search from 'lucide/dist/esm/icons/search.mjs'
import { StyleSheet } from 'react-native'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { SearchedList } from '../../shared/components/lists/SearchedList'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ScreenWidth } from '../../shared/screen'
import { radius } from '../../shared/theme'
import { PictureCard } from './PictureCard'
import { usePromotions } from '../../shared/usePromotions'

/** The offers of a category. Without a category, a list appears only once something is searched for. */
export default function PromotionSearch({ navigation, route }: ScreenProps<'PromotionSearch'>) {
  const { categoryId, categoryName, isPro } = route.params ?? {}
  const { data, ...answer } = usePromotions()
  // Ordinary categories include pro offers in the search, but not the other way round.
  const searched = data?.filter(
    (offer) => (!categoryId || offer.categoryRQid === categoryId) && (!isPro || offer.isPro),
  )
  return (
    <BaseScreen>
      <TobNavBar title={localized(categoryName) || t('Promotion.offers')} />
      <SearchedList
        answer={{ ...answer, data: searched }}
        before={
          categoryId ? searched?.filter((offer) => offer.isPro === (isPro ?? offer.isPro)) : []
        }
        textsOf={({ name, description }) => [
          name.english,
          name.arabic,
          description.english,
          description.arabic,
        ]}
        event="PromotionSearch"
        least={3}
        autoFocus={!categoryId}
        keyOf={(offer, index) => `${offer.name.english} ${index}`}
        rowHeight={HEIGHT}
        empty={
          categoryId
            ? { icon: BadgePercent, title: t('Promotion.NoPromotions') }
            : { icon: Search, title: t('General.Search') }
        }
        renderRow={(offer) => (
          <PictureCard
            name={localized(offer.name)}
            onPress={() => navigation.navigate('PromotionDetails', { selectedItem: offer })}
          >
            <ServerPicture path={offer.mainImage} icon={BadgePercent} style={styles.picture} />
          </PictureCard>
        )}
      />
    </BaseScreen>
  )
}

const HEIGHT = (ScreenWidth - 40) / 2

const styles = StyleSheet.create({ picture: { height: HEIGHT, borderRadius: radius.card } })
