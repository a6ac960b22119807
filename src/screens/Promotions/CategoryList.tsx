import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { PromotionCategory } from '../../services/promotions'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { PressAbleSearchField } from '../../shared/components/fields/PressAbleSearchField'
import { ScreenHeight } from '../../shared/screen'
import { radius, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { fetchPromotionCategories } from '../../store/contentSlices'
import { PictureCard } from './PictureCard'

type Props = {
  navigation: Pick<Navigation, 'navigate'>
  isPro: boolean
  pictureOf: (category: PromotionCategory) => ReactNode
}

/** The categories of offers, either the ordinary or the pro ones. */
export function CategoryList({ navigation, isPro, pictureOf }: Props) {
  const { data, ...answer } = useAnswer(fetchPromotionCategories)
  return (
    <>
      <PressAbleSearchField
        onPress={() => navigation.navigate('PromotionSearch')}
        style={styles.search}
      />
      <AnswerList
        answer={{ ...answer, data: data?.filter((category) => category.isPro === isPro) }}
        keyOf={({ requestId }) => requestId}
        rowHeight={HEIGHT}
        empty={{ icon: BadgePercent, title: t('Promotion.NoPromotions') }}
        isRefusalEmpty
        renderRow={(category) => (
          <PictureCard
            name={localized(category.name) || t('Promotion.offers')}
            onPress={() =>
              navigation.navigate('PromotionSearch', {
                categoryId: category.requestId,
                categoryName: category.name,
                isPro,
              })
            }
          >
            <View style={styles.picture}>{pictureOf(category)}</View>
          </PictureCard>
        )}
        // Keeps the last row above the home page's tab bar.
        endSpace={120}
      />
    </>
  )
}

const HEIGHT = ScreenHeight / 5.4

const styles = StyleSheet.create({
  search: { marginTop: 0, marginHorizontal: space.l, marginBottom: space.l },
  picture: { height: HEIGHT, borderRadius: radius.card, overflow: 'hidden' },
})
