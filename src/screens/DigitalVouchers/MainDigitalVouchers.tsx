import History from 'lucide/dist/esm/icons/rotate-ccw-clock.mjs'
import Tickets from 'lucide/dist/esm/icons/tickets.mjs'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { DigitalVoucherCategory } from '../../services/digitalVouchers'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { BannerCarousel } from '../../shared/components/content/BannerCarousel'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Icon } from '../../shared/components/content/Icon'
import { PressAbleSearchField } from '../../shared/components/fields/PressAbleSearchField'
import { SectionTitle } from '../../shared/components/content/SectionTitle'
import { Strip } from '../../shared/components/content/Strip'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { mapAnswered, useAnswer } from '../../shared/useAnswer'
import { fetchAllBanares, fetchDigitalVoucherCategories } from '../../store/contentSlices'
import { VoucherCard } from './VoucherCard'

/** The id of this page in the banners' list of places. */
const BANNERS_HERE = '637902050707788643'
/** The category with the vouchers of all providers, which opens the search. */
const SEARCHED = '-100'

/** The vouchers on offer, by category. */
export default function MainDigitalVouchers({ navigation }: ScreenProps<'MainDigitalVouchers'>) {
  const categories = useAnswer(fetchDigitalVoucherCategories)
  const banners = useAnswer(fetchAllBanares).data?.filter((banner) =>
    banner.selectorBannerShownIns.some(({ value }) => value === BANNERS_HERE),
  )

  const search = () => navigation.navigate('DigitalVoucherSearch')
  const viewAll = ({ code, requestId }: DigitalVoucherCategory) =>
    code === SEARCHED ? search() : navigation.navigate('ManageLists', { category: requestId })

  return (
    <BaseScreen>
      <TobNavBar
        title={t('DigitalVoucher.Title')}
        navigation={navigation}
        secondIcon={<Icon of={History} />}
        secondIconLabel={t('DigitalVoucher.HistoryTitle')}
        secondScreenName="DigitalVoucherHistory"
      />
      <PressAbleSearchField onPress={search} style={styles.search} />
      <AnswerList
        answer={mapAnswered(categories, (all) =>
          all.filter(({ digitalVouchers }) => digitalVouchers.length),
        )}
        keyOf={({ requestId }) => requestId}
        rowHeight={180}
        empty={{ icon: Tickets, title: t('DigitalVoucher.NoVouchers') }}
        header={
          banners?.length ? (
            <View style={styles.banners}>
              <BannerCarousel banners={banners} />
            </View>
          ) : undefined
        }
        renderRow={(category) => (
          <View style={styles.category}>
            <SectionTitle
              title={localized(category.name)}
              onViewAll={() => viewAll(category)}
              linkText={t('DigitalVoucher.ViewAll')}
            />
            <Strip>
              {category.digitalVouchers.map((voucher) => (
                <VoucherCard
                  key={voucher.requestId}
                  voucher={voucher}
                  onPress={() =>
                    navigation.navigate('VoucherDetails', {
                      provider: voucher.digitalVoucherProviderRQid,
                      selectedItem: voucher.requestId,
                    })
                  }
                />
              ))}
            </Strip>
          </View>
        )}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.xl, marginBottom: space.l },
  banners: { marginBottom: space.xl },
  category: { marginBottom: space.xl + space.xs },
})
