import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { localized, t, type LocalizedText } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { BillerItem, BillerServiceItem } from '../../services/billers'
import { AppColors } from '../../shared/colors'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { SearchBox } from '../../shared/components/fields/SearchBox'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { fetchBillers, fetchBillersServices } from '../../store/paymentSlices'
import { searchable } from '../../utils/search'
import { NameRow } from './NameRow'
import type { BillStackRoutes } from './routes'
import { useService } from './useService'

type Row = { biller?: BillerItem; service?: BillerServiceItem; name: LocalizedText; text: string }

const textOf = ({ english, arabic }: LocalizedText) =>
  `${searchable(english)}\n${searchable(arabic)}`

/** Finds billers and their services by name, in either language. */
export function BillersSearch({ navigation }: ScreenProps<'BillersSearch', BillStackRoutes>) {
  const billers = useAnswer(fetchBillers)
  const services = useAnswer(fetchBillersServices)
  const openService = useService(navigation)
  const [search, setSearch] = useState('')

  // The searchable texts are prepared once, so that typing stays fast with thousands of services.
  const all = useMemo(
    () => ({
      billers: billers.data?.map((biller): Row => ({
        biller,
        name: biller.name,
        text: textOf(biller.name),
      })),
      services: services.data?.map((service): Row => ({
        biller: service.billers[0],
        service,
        name: service.name,
        text: textOf(service.name),
      })),
    }),
    [billers.data, services.data],
  )
  const found = useMemo(() => {
    const wanted = searchable(search)
    if (!wanted) return all.billers
    return [...(all.services ?? []), ...(all.billers ?? [])].filter(({ text }) =>
      text.includes(wanted),
    )
  }, [all, search])

  // The search covers services too, so without them it can't say that nothing was found.
  const answer = search && !found?.length && !services.data ? services : billers

  const open = ({ biller, service }: Row) => {
    if (!biller) return
    if (service) openService(biller, service)
    else navigation.navigate('BillerServices', { biller })
  }

  return (
    <View style={styles.page}>
      <TobNavBar title={t('Bills.SearchForBillers')} />
      <SearchBox value={search} onChange={setSearch} autoFocus style={styles.search} />
      <AnswerList
        answer={{ ...answer, data: answer.data && all.billers }}
        rows={found}
        search={search}
        keyOf={({ biller, service }) => `${biller?.code} ${service?.requestId}`}
        renderRow={(row) => (
          <NameRow
            title={localized(row.name)}
            description={row.service && localized(row.biller?.name)}
            onPress={() => open(row)}
          />
        )}
        empty={{ icon: ReceiptText, title: t('Bills.NoBillers') }}
        rowHeight={56}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  search: { marginHorizontal: space.xl, marginVertical: space.l },
})
