import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import { useEffect } from 'react'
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
import { useKept } from '../../shared/useKept'
import { fetchMainPromotions } from '../../store/contentSlices'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { useAppDispatch, useAppSelector } from '../../store/store'
import { FavoriteBills } from './FavoriteBills'
import { isSettled } from './isSettled'
import { SectionTitle } from '../../shared/components/content/SectionTitle'

const MOST = 5

type Props = {
  navigation: Navigation
  /** Goes up when the lists are to be read again. */
  returns: number
}

/** The holder's shortcuts: bills, people, and what the shops offer. Each keeps its room while it loads. */
export function Partners({ navigation, returns }: Props) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    void dispatch(fetchMainPromotions({ categoryId: '', pageSize: 1000 }))
    // At first the list of people loads them itself.
    if (returns) void dispatch(fetchAllFavorite())
  }, [dispatch, returns])
  const isKnown = useAppSelector(({ mainPromotions }) => isSettled(mainPromotions))
  const promotions = useKept(useAppSelector(({ mainPromotions }) => mainPromotions.mainPromotions))
    .filter(({ isInMain }) => isInMain)
    .slice(0, MOST)
  const hasOffers = promotions.length > 0 || !isKnown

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
            {!promotions.length &&
              [0, 1, 2].map((index) => <Skeleton key={index} style={styles.waiting} />)}
            {promotions.map((promotion, index) => (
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
  // As high as a picture with a line of text below it.
  waiting: { width: SIZE, height: SIZE + space.s + 19 },
  offer: { width: SIZE, gap: space.s },
  image: { width: SIZE, height: SIZE, borderRadius: radius.card },
})
