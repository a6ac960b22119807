import Store from 'lucide/dist/esm/icons/store.mjs'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { getDigitalVoucherProviders } from '../../services/digitalVouchers'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ListItem } from '../../shared/components/lists/ListItem'
import { SectionTitle } from '../../shared/components/content/SectionTitle'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { fetchDigitalVoucherRegions } from '../../store/contentSlices'
import { RegionCarousel } from './RegionCarousel'
import { byRegion, hasOthers } from './regions'

/** The providers of a category, by region. */
export default function ManageLists({ navigation, route }: ScreenProps<'ManageLists'>) {
  const { category } = route.params
  const providers = useAnswer(getDigitalVoucherProviders, category)
  const regions = useAnswer(fetchDigitalVoucherRegions)
  const [chosen, setChosen] = useState<string>()

  // The regions are kept for a day: a provider of another one would be missing that long.
  const { data: known, reload: readRegions } = regions
  const isOutdated = !!known && !!providers.data && hasOthers(providers.data, known)
  useEffect(() => {
    if (isOutdated) void readRegions()
  }, [isOutdated, readRegions])

  // Waits for the regions, or the providers of all regions would show for a moment.
  const isEarly = !regions.data && regions.isLoading
  const answer = isEarly ? { ...providers, data: undefined, isLoading: true } : providers
  const offered = answer.data && regions.data && byRegion(answer.data, regions.data)
  const region = offered?.find(({ id }) => id === chosen) ?? offered?.[0]

  return (
    <BaseScreen>
      <TobNavBar title={t('DigitalVoucher.Title')} />
      {!!offered?.length && (
        <RegionCarousel regions={offered} chosen={chosen} onChoose={setChosen} />
      )}
      <AnswerList
        // Remounts the list, so that each region starts at the top.
        key={region?.id}
        answer={answer}
        rows={region?.providers ?? answer.data}
        keyOf={({ requestId }) => requestId}
        rowHeight={64}
        empty={{ icon: Store, title: t('DigitalVoucher.NoVouchers') }}
        header={
          <View style={styles.heading}>
            <SectionTitle title={t('DigitalVoucher.HeaderTitle')} />
          </View>
        }
        renderRow={({ requestId, name, mainImage }) => (
          <ListItem
            title={localized(name)}
            left={<ServerPicture path={mainImage} icon={Store} style={styles.logo} />}
            onPress={() => navigation.navigate('VoucherDetails', { provider: requestId })}
            style={styles.provider}
          />
        )}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  heading: { paddingTop: space.s },
  provider: { minHeight: 80, marginHorizontal: space.xl },
  logo: { width: 48, height: 48, borderRadius: 12 },
})
