import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { isRTL } from '../../i18n'
import { answerOf, type Choices } from '../../shared/useAnswer'
import { FoundRows } from '../../shared/components/lists/FoundRows'
import { SearchBox } from '../../shared/components/fields/SearchBox'
import { Sheet } from '../../shared/components/popups/Sheet'
import { ink } from '../../shared/theme'
import { flagOf } from '../../utils/flags'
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
  data?: Choices<Row>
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
  const answer = answerOf(data)
  const [search, setSearch] = useState('')
  const [isSearching, setSearching] = useState(false)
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
      {searchBar && !!answer.data?.length && (
        <SearchBox
          value={search}
          onChange={setSearch}
          onFocus={() => setSearching(true)}
          style={styles.search}
        />
      )}
      <FoundRows
        answer={answer}
        textOf={labelOf}
        search={search}
        alsoSearched={({ name, nameAr, Txt, CityDesc }) => [name, nameAr, Txt, CityDesc]}
        isChosen={(row) => chosen !== undefined && keyOf(row) === chosen}
        image={({ flag }) =>
          !!flag && <Text style={styles.flag}>{type === 'country' ? flagOf(flag) : flag}</Text>
        }
        onPick={(row) => {
          onSelect?.(row)
          close()
        }}
        pause={0}
      />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 0 },
  search: { marginHorizontal: 16, marginBottom: 8, backgroundColor: ink.fill },
  flag: { width: 32, fontSize: 24, lineHeight: 30 },
})
