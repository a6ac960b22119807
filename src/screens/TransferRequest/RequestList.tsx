import HandCoins from 'lucide/dist/esm/icons/hand-coins.mjs'
import { startTransition, useCallback, useMemo, useState, type ReactElement } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import type { MoneyRequestItem } from '../../services/moneyRequests'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { FilterPopup, type Ticks } from '../../shared/components/popups/FilterPopup'
import { SearchFieldWithFilter } from '../../shared/components/fields/SearchFieldWithFilter'
import { space } from '../../shared/theme'
import { hidesRows, noFilter, type Filter } from '../../shared/listFilter'
import type { Answered } from '../../shared/useAnswer'
import { useAppSelector } from '../../store/store'
import { dayTitle, otherSide, search } from './requests'
import { useContactNames } from './useContactNames'

export type RequestRow = {
  request: MoneyRequestItem
  /** The name or the number of the other side. */
  title: string
}

type Props = {
  answer: Answered<MoneyRequestItem[]>
  /** The date by which requests are grouped. */
  dateOf: (request: MoneyRequestItem) => string
  ticks: Ticks
  filter: (requests: MoneyRequestItem[], filter: Filter, walletId?: string) => MoneyRequestItem[]
  renderRow: (row: RequestRow) => ReactElement
  emptyText?: string
}

/** Money requests by day. A search replaces a filter and the other way round. */
export function RequestList({ answer, dateOf, ticks, filter, renderRow, emptyText }: Props) {
  const walletId = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletId)
  const { nameOf } = useContactNames()
  const [wanted, setWanted] = useState({ text: '', filter: noFilter })
  const [filters, setFilters] = useState(0)
  const [isFiltering, setFiltering] = useState(false)

  const { data } = answer
  const rows = useMemo(
    () =>
      data &&
      (wanted.text
        ? search(data, wanted.text, walletId, nameOf)
        : filter(data, wanted.filter, walletId)),
    [data, wanted, walletId, nameOf, filter],
  )
  const headingOf = useCallback((request: MoneyRequestItem) => dayTitle(dateOf(request)), [dateOf])
  return (
    <>
      <View style={{ paddingVertical: space.s }}>
        <SearchFieldWithFilter
          // Remounts the search field to empty it when a filter replaces the search.
          key={filters}
          setSearchText={(text) =>
            // A transition, so that typing stays fast while long lists re-render.
            startTransition(() => setWanted({ text, filter: noFilter }))
          }
          onFilterPress={() => setFiltering(true)}
          isFiltered={hidesRows(wanted.filter)}
        />
      </View>
      <AnswerList
        part={JSON.stringify(wanted)}
        answer={answer}
        isRefusalEmpty
        rows={rows}
        search={wanted.text}
        keyOf={({ RequestID }, index) => `${RequestID} ${index}`}
        headingOf={headingOf}
        rowHeight={68}
        empty={{ icon: HandCoins, title: t('RequestMoney.emptyRequest'), text: emptyText }}
        renderRow={(request) => {
          const number = otherSide(request, walletId)
          return renderRow({ request, title: nameOf(number) ?? number })
        }}
      />
      <FilterPopup
        visible={isFiltering}
        onClose={() => setFiltering(false)}
        onButtonPress={(next) => {
          setWanted({ text: '', filter: next })
          setFilters(filters + 1)
        }}
        ticks={ticks}
        days={{ hasFuture: true }}
      />
    </>
  )
}
