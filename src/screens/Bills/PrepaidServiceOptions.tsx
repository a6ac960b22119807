import { localized } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { optionsOf } from '../../shared/billers'
import { RowList } from '../../shared/components/lists/RowList'
import { useAppSelector } from '../../store/store'
import { ChoicePage } from './ChoicePage'
import { NameRow } from './NameRow'
import type { BillStackRoutes } from './routes'

/** The choices that a service is sold in. */
export function PrepaidServiceOptions({
  navigation,
  route,
}: ScreenProps<'PrepaidServiceOptions', BillStackRoutes>) {
  const { Biller, Service } = route.params
  const billersServicesOptions = useAppSelector((state) => state.billersServicesOptions)
  return (
    <ChoicePage heading={localized(Biller.name)} text={localized(Service.name)}>
      <RowList
        rows={optionsOf({ billersServicesOptions }, Service)}
        renderRow={(option) => (
          <NameRow
            title={localized(option.name)}
            onPress={() => navigation.navigate('BillInquiry', { Biller, Service: option, type: 3 })}
          />
        )}
      />
    </ChoicePage>
  )
}
