import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AppText } from '../../shared/components/content/AppText'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { Strip } from '../../shared/components/content/Strip'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, radius, smooth, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useBillInquiry } from '../../shared/useBillInquiry'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { fetchAllFavorite } from '../../store/paymentSlices'
import { useAppSelector } from '../../store/store'
import { findBiller } from '../../shared/billers'
import { SectionTitle } from '../../shared/components/content/SectionTitle'

/** How many bills the home page shows. */
const SHOWN = 10

/** The holder's favourite bills. */
export function FavoriteBills({ navigation }: { navigation: Navigation }) {
  const billInquiry = useBillInquiry((params) =>
    navigation.navigate('BillersStackScreen', { screen: 'BillInquiry', params }),
  )
  const { data, isLoading } = useAnswer(fetchAllFavorite)
  const bills = data?.filter(({ favType }) => favType === '2')
  if (bills ? !bills.length : !isLoading) return null

  const hasMore = !!bills && bills.length > SHOWN
  const viewAll = () => navigation.navigate('BillersStackScreen', { screen: 'Favorite' })
  return (
    <View>
      <SectionTitle title={t('Bills.BillsPayment')} onViewAll={hasMore ? viewAll : undefined} />
      <Strip>
        {!bills && <Skeleton style={styles.waiting} />}
        {bills?.slice(0, SHOWN).map((favourite, index) => (
          <Touchable key={index} onPress={() => void billInquiry(favourite)} style={styles.card}>
            <View style={styles.texts}>
              <BillerName of={favourite} />
              <AppText bold size="label" numberOfLines={1} color={ink.strong}>
                {favourite.billName}
              </AppText>
              <AppText size="note" numberOfLines={1} color={ink.soft}>
                {favourite.billerNumber}
              </AppText>
            </View>
            <ForwardIcon />
          </Touchable>
        ))}
      </Strip>
    </View>
  )
}

/** Name from the list of billers, or the one saved with the bill while the list isn't loaded. */
function BillerName({ of }: { of: FavoriteRecord }) {
  const name = useAppSelector((state) => localized(findBiller(state, of)?.biller.name))
  return (
    <AppText size="small" numberOfLines={1} color={ink.soft}>
      {name || of.billerName}
    </AppText>
  )
}

const styles = StyleSheet.create({
  waiting: { width: 200, height: 84 },
  card: {
    width: 200,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: space.m,
    borderWidth: 1,
    borderColor: ink.hairline,
    ...smooth(radius.card),
  },
  texts: { flex: 1, gap: 2 },
})
