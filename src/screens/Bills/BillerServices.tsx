import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useMemo } from 'react'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { useAnswer } from '../../shared/useAnswer'
import { fetchBillersServiceOptions, fetchBillersServices } from '../../store/paymentSlices'
import { ChoicePage } from './ChoicePage'
import { NameRow } from './NameRow'
import { openService } from './openService'
import type { BillStackRoutes } from './routes'

/** The services of a biller. */
export function BillerServices({
  navigation,
  route,
}: ScreenProps<'BillerServices', BillStackRoutes>) {
  const { biller } = route.params
  const services = useAnswer(fetchBillersServices)
  // Loaded before the rows show, since they decide whether a service opens its options or its bill.
  const options = useAnswer(fetchBillersServiceOptions)
  const rows = useMemo(
    () => services.data?.filter(({ billerRQid }) => billerRQid === biller.requestId),
    [services.data, biller],
  )
  return (
    <ChoicePage heading={localized(biller.name)}>
      <AnswerList
        answer={{ ...(services.data ? options : services), data: options.data && rows }}
        keyOf={({ requestId }) => requestId}
        renderRow={(service) => (
          <NameRow
            title={localized(service.name)}
            onPress={() => openService(navigation, biller, service)}
          />
        )}
        empty={{ icon: ReceiptText, title: t('Bills.NoServices') }}
        rowHeight={56}
      />
    </ChoicePage>
  )
}
