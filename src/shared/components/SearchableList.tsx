import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { FoundRows } from './FoundRows'
import { rowText } from './rowText'
import { Spinner } from './Spinner'
import { SearchField } from './SearchField'

export type SearchableListProps<Row> = {
  itemsData?: Row[]
  /** The member that is shown and searched: a text, or one in both languages. */
  nameProp: string
  onItemSelected: (row: Row) => void
  /** Drawn before a row's text. */
  image?: (row: Row) => ReactNode
}

type Props<Row> = SearchableListProps<Row> & {
  /** Of rows with the same text only the first is shown. */
  isUnique?: boolean
  /** How long after a pick the next one counts, in milliseconds; without it only one does. */
  pause?: number
  isLoading?: boolean
  searchStyle?: StyleProp<ViewStyle>
}

/** Rows to choose one of, with a search above them. */
export function SearchableList<Row extends object>({
  itemsData = [],
  nameProp,
  onItemSelected,
  isLoading,
  searchStyle,
  ...rows
}: Props<Row>) {
  const [search, setSearch] = useState('')
  return (
    <>
      <View style={searchStyle}>
        <SearchField searchText={search} setSearchText={setSearch} />
      </View>
      {isLoading ? (
        <Spinner size="large" style={styles.loading} />
      ) : (
        <FoundRows
          {...rows}
          rows={itemsData}
          textOf={(row) => rowText(row, nameProp as keyof Row)}
          search={search}
          onPick={onItemSelected}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({ loading: { flex: 1 } })
