import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { mapAnswered, useAnswer } from '../../shared/useAnswer'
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
  const options = useAnswer(fetchBillersServiceOptions)
  return (
    <ChoicePage heading={localized(Biller.name)} text={localized(Service.name)}>
      <AnswerList
        answer={mapAnswered(options, (all) =>
          all.filter(({ billerServicesRQid }) => billerServicesRQid === Service.requestId),
        )}
        keyOf={({ identifier }) => identifier}
        renderRow={(option) => (
          <NameRow
            title={localized(option.name)}
            onPress={() => navigation.navigate('BillInquiry', { Biller, Service: option, type: 3 })}
          />
        )}
        empty={{ icon: ReceiptText, title: t('Bills.NoServices') }}
        rowHeight={56}
      />
    </ChoicePage>
  )
}
