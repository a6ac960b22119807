import { useContext, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { ForwardIcon } from '../../shared/components/Icon'
import { LoadingContext } from '../../shared/components/LoadingProvider'
import { Strip } from '../../shared/components/Strip'
import { Touchable } from '../../shared/components/Touchable'
import { radius, smooth, space } from '../../shared/theme'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { store, useAppDispatch, useAppSelector } from '../../store/store'
import { findBiller, inquiryOf, loadBillers } from './billers'
import { SectionTitle } from './SectionTitle'
import { useKept } from './useKept'

/** The bills that the holder pays again and again. */
export function FavoriteBills({ navigation }: { navigation: Navigation }) {
  const dispatch = useAppDispatch()
  const { setLoading } = useContext(LoadingContext)
  const isOpening = useRef(false)
  const billers = useAppSelector((state) => state.billers)
  const billersServices = useAppSelector((state) => state.billersServices)
  const favourites = useKept(useAppSelector(({ favorite }) => favorite.favorite))
  const bills = favourites.filter(({ favType }) => favType === '2')
  if (!bills.length) return null

  // Until the catalogue is there, the name is the one that was kept with the bill.
  const GetBillerName = (favourite: FavoriteRecord) =>
    localized(findBiller({ billers, billersServices }, favourite)?.biller.name) ||
    favourite.billerName

  async function billInquiry(favourite: FavoriteRecord) {
    if (isOpening.current) return
    isOpening.current = true
    setLoading({ show: true })
    await loadBillers(dispatch)
    setLoading({ show: false })
    isOpening.current = false
    const params = inquiryOf(store.getState(), favourite)
    if (params) navigation.navigate('BillersStackScreen', { screen: 'BillInquiry', params })
  }

  return (
    <View>
      <SectionTitle title={t('Bills.BillsPayment')} />
      <Strip>
        {bills.map((favourite, index) => (
          <Touchable key={index} onPress={() => void billInquiry(favourite)} style={styles.card}>
            <View style={styles.texts}>
              <AppText small lineHeight={16} numberOfLines={1} color={AppColors.textColor}>
                {GetBillerName(favourite)}
              </AppText>
              <AppText
                bold
                fontSize={15}
                lineHeight={20}
                numberOfLines={1}
                color={AppColors.lightBlue}
              >
                {favourite.billName}
              </AppText>
              <AppText fontSize={13} lineHeight={18} numberOfLines={1} color={AppColors.textColor}>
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

const styles = StyleSheet.create({
  card: {
    width: 200,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: space.m,
    borderWidth: 1,
    borderColor: AppColors.lightBlueBorder,
    ...smooth(radius.card),
  },
  texts: { flex: 1, gap: 2 },
})
