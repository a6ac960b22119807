import { useMemo, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { isRTL } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { NothingFound } from '../../shared/components/NothingFound'
import { RowList } from '../../shared/components/RowList'
import { SearchBox } from '../../shared/components/SearchBox'
import { Sheet } from '../../shared/components/Sheet'
import { Touchable } from '../../shared/components/Touchable'
import { ink } from '../../shared/theme'
import { flagOf } from '../../utils/flags'
import { contains } from '../../utils/search'
import { Text } from './Text'

/** A row of any of the lists that the server sends. */
export type PickerItem = {
  name?: string
  nameAr?: string
  Txt?: string
  CityDesc?: string
  /** An emoji, or the two letters of a country. */
  flag?: string
  id?: string | number
  Value?: string
  CityID?: string | number
}

export type VQBottomSheetProps<Row> = {
  visible: boolean
  onClose: () => void
  title?: string
  data?: Row[]
  selectedItem?: Row | string
  onSelect?: (row: Row) => void
  searchBar?: boolean
  /** "country" shows the flags of countries. */
  type?: string
}

/** What the list shows of a row. */
export const labelOf = ({ Txt, CityDesc, name, nameAr }: PickerItem) =>
  Txt || (CityDesc ?? (isRTL() ? (nameAr ?? name) : name) ?? '')

const keyOf = (row: PickerItem) => row.name ?? row.id ?? row.Value ?? row.CityID

/** A list to choose one row of, which opens from a `ListPicker`. */
export function VQBottomSheet<Row extends PickerItem>({
  visible,
  onClose,
  title,
  data = [],
  selectedItem,
  onSelect,
  searchBar = true,
  type,
}: VQBottomSheetProps<Row>) {
  const [search, setSearch] = useState('')
  const [isSearching, setSearching] = useState(false)
  const found = useMemo(
    () => data.filter((row) => contains([row.name, row.nameAr, row.Txt, row.CityDesc], search)),
    [data, search],
  )
  const chosen = typeof selectedItem === 'object' ? keyOf(selectedItem) : undefined
  const close = () => {
    setSearch('')
    setSearching(false)
    onClose()
  }

  return (
    <Sheet
      visible={visible}
      onClose={close}
      title={title}
      scrolls={false}
      // Room for some rows above the keyboard.
      height={isSearching ? '90%' : '65%'}
      style={styles.content}
    >
      {searchBar && (
        <SearchBox
          value={search}
          onChange={setSearch}
          onFocus={() => setSearching(true)}
          style={styles.search}
        />
      )}
      {!data.length && (
        <ActivityIndicator size="large" color={AppColors.appBlue} style={styles.loading} />
      )}
      {!!data.length && !found.length && <NothingFound searchText={search} />}
      <RowList
        rows={found}
        search={search}
        role="radiogroup"
        style={styles.list}
        renderRow={(row) => {
          const isChosen = chosen !== undefined && keyOf(row) === chosen
          return (
            <Touchable
              role="radio"
              aria-checked={isChosen}
              onPress={() => {
                onSelect?.(row)
                close()
              }}
              style={styles.row}
            >
              {!!row.flag && (
                <Text style={styles.flag}>{type === 'country' ? flagOf(row.flag) : row.flag}</Text>
              )}
              <Text caption style={styles.label}>
                {labelOf(row)}
              </Text>
              <View style={[styles.ring, isChosen && styles.chosenRing]}>
                {isChosen && <View style={styles.dot} />}
              </View>
            </Touchable>
          )
        }}
      />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 0 },
  search: { marginHorizontal: 16, marginBottom: 8, backgroundColor: ink.fill },
  loading: { marginTop: 60 },
  list: { flex: 1 },
  row: {
    minHeight: 56,
    marginHorizontal: 16,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: ink.line,
  },
  flag: { width: 32, fontSize: 24, lineHeight: 30 },
  label: { flex: 1 },
  ring: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: ink.muted,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenRing: { borderColor: AppColors.textBlue },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: AppColors.textBlue },
})
