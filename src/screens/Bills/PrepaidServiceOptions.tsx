import { localized } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { RowList } from '../../shared/components/lists/RowList'
import { useAnswer } from '../../shared/useAnswer'
import { fetchBillersServiceOptions } from '../../store/paymentSlices'
import { ChoicePage } from './ChoicePage'
import { NameRow } from './NameRow'
import type { BillStackRoutes } from './routes'

/** The options of a prepaid service, such as its denominations. */
export function PrepaidServiceOptions({
  navigation,
  route,
}: ScreenProps<'PrepaidServiceOptions', BillStackRoutes>) {
  const { Biller, Service } = route.params
  const { data } = useAnswer(fetchBillersServiceOptions)
  return (
    <ChoicePage heading={localized(Biller.name)} text={localized(Service.name)}>
      <RowList
        rows={
          data?.filter(({ billerServicesRQid }) => billerServicesRQid === Service.requestId) ?? []
        }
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
