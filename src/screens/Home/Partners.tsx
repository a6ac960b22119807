import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AppText } from '../../shared/components/content/AppText'
import { ContactFavoriteList } from '../../shared/components/people/ContactFavoriteList'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { Strip } from '../../shared/components/content/Strip'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, radius, space } from '../../shared/theme'
import { usePromotions } from '../../shared/usePromotions'
import { FavoriteBills } from './FavoriteBills'
import { SectionTitle } from '../../shared/components/content/SectionTitle'

const MOST = 5

/** Favourite bills, favourite contacts and promotions. Placeholders keep their place while they load. */
export function Partners({ navigation }: { navigation: Navigation }) {
  const { data, isLoading } = usePromotions()
  const promotions = data?.filter(({ isInMain }) => isInMain).slice(0, MOST)
  const hasOffers = promotions ? promotions.length > 0 : isLoading

  return (
    <View style={styles.parts}>
      <FavoriteBills navigation={navigation} />
      <View>
        {hasOffers && <SectionTitle title={t('TransferMoney.FavoriteBeneficiaries')} />}
        <ContactFavoriteList isRedirected />
      </View>
      {hasOffers && (
        <View>
          <SectionTitle
            title={t('Promotion.offers')}
            onViewAll={() => navigation.navigate('offers')}
          />
          <Strip>
            {!promotions &&
              [0, 1, 2].map((index) => <Skeleton key={index} style={styles.waiting} />)}
            {promotions?.map((promotion, index) => (
              <Touchable
                key={index}
                onPress={() => navigation.navigate('PromotionDetails', { selectedItem: promotion })}
                style={styles.offer}
              >
                <ServerPicture
                  path={promotion.extraImage || promotion.mainImage}
                  icon={BadgePercent}
                  style={styles.image}
                />
                <AppText numberOfLines={2} color={ink.strong}>
                  {localized(promotion.name)}
                </AppText>
              </Touchable>
            ))}
          </Strip>
        </View>
      )}
    </View>
  )
}

const SIZE = 136

const styles = StyleSheet.create({
  parts: { gap: space.xl + space.xs },
  // As high as a picture with one line of text.
  waiting: { width: SIZE, height: SIZE + space.s + 19 },
  offer: { width: SIZE, gap: space.s },
  image: { width: SIZE, height: SIZE, borderRadius: radius.card },
})
