import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { mapAnswered, useAnswer } from '../../shared/useAnswer'
import { fetchBillersServices } from '../../store/paymentSlices'
import { ChoicePage } from './ChoicePage'
import { NameRow } from './NameRow'
import type { BillStackRoutes } from './routes'
import { useService } from './useService'

/** The services of a biller. */
export function BillerServices({
  navigation,
  route,
}: ScreenProps<'BillerServices', BillStackRoutes>) {
  const { biller } = route.params
  const services = useAnswer(fetchBillersServices)
  const openService = useService(navigation)
  return (
    <ChoicePage heading={localized(biller.name)}>
      <AnswerList
        answer={mapAnswered(services, (all) =>
          all.filter(({ billerRQid }) => billerRQid === biller.requestId),
        )}
        keyOf={({ requestId }) => requestId}
        renderRow={(service) => (
          <NameRow title={localized(service.name)} onPress={() => openService(biller, service)} />
        )}
        empty={{ icon: ReceiptText, title: t('Bills.NoServices') }}
        rowHeight={56}
      />
    </ChoicePage>
  )
}
