import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { ContactFavoriteList } from '../../shared/components/ContactFavoriteList'
import { Skeleton } from '../../shared/components/Skeleton'
import { Strip } from '../../shared/components/Strip'
import { Touchable } from '../../shared/components/Touchable'
import { serverImage } from '../../shared/serverImage'
import { radius, space } from '../../shared/theme'
import { fetchMainPromotions } from '../../store/contentSlices'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { useAppDispatch, useAppSelector } from '../../store/store'
import { FavoriteBills } from './FavoriteBills'
import { isSettled } from './isSettled'
import { SectionTitle } from './SectionTitle'
import { useKept } from './useKept'

const PATIENCE = 3000
const MOST = 5

/** True from when both lists have answered, or kept the holder waiting for long enough. */
function useReady() {
  const hasFavourites = useAppSelector(({ favorite }) => isSettled(favorite))
  const hasPromotions = useAppSelector(({ mainPromotions }) => isSettled(mainPromotions))
  const [isReady, setReady] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [])
  if (hasFavourites && hasPromotions && !isReady) setReady(true)
  return isReady
}

type Props = {
  navigation: Navigation
  /** What stands above is not settled, and would still move these. */
  isHeld: boolean
  /** Goes up when the lists are to be read again. */
  returns: number
}

/** The holder's shortcuts: bills, people, and what the shops offer. */
export function Partners({ navigation, isHeld, returns }: Props) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    void dispatch(fetchMainPromotions({ categoryId: '', pageSize: 1000 }))
    // At first the list of people loads them itself.
    if (returns) void dispatch(fetchAllFavorite())
  }, [dispatch, returns])
  const isReady = useReady() && !isHeld
  const promotions = useKept(useAppSelector(({ mainPromotions }) => mainPromotions.mainPromotions))
    .filter(({ isInMain }) => isInMain === true)
    .slice(0, MOST)

  return (
    <View>
      {!isReady && (
        <View style={styles.waiting}>
          <Skeleton style={styles.line} />
          <Skeleton style={styles.block} />
        </View>
      )}
      {/* It loads what it shows, and so is there before it can be seen. */}
      <View style={[styles.parts, !isReady && styles.unseen]} aria-hidden={!isReady}>
        <FavoriteBills navigation={navigation} />
        <View>
          {promotions.length > 0 && (
            <SectionTitle title={t('TransferMoney.FavoriteBeneficiaries')} />
          )}
          <ContactFavoriteList isRedirected />
        </View>
        {promotions.length > 0 && (
          <View>
            <SectionTitle
              title={t('Promotion.offers')}
              onViewAll={() => navigation.navigate('offers')}
            />
            <Strip>
              {promotions.map((promotion, index) => (
                <Touchable
                  key={index}
                  onPress={() =>
                    navigation.navigate('PromotionDetails', { selectedItem: promotion })
                  }
                  style={styles.offer}
                >
                  <Image
                    source={{ uri: serverImage(promotion.extraImage ?? promotion.mainImage) }}
                    style={styles.image}
                  />
                  <AppText
                    fontSize={14}
                    lineHeight={19}
                    numberOfLines={2}
                    color={AppColors.lightBlue}
                  >
                    {localized(promotion.name)}
                  </AppText>
                </Touchable>
              ))}
            </Strip>
          </View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { paddingHorizontal: space.xl, gap: space.m },
  line: { width: 160, height: 24 },
  block: { height: 84 },
  parts: { gap: space.xl + space.xs },
  unseen: { position: 'absolute', width: '100%', opacity: 0, pointerEvents: 'none' },
  offer: { width: 136, gap: space.s },
  image: {
    width: 136,
    height: 136,
    borderRadius: radius.card,
    backgroundColor: AppColors.borderLightGray,
  },
})
