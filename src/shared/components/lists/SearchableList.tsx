import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { Answered } from '../../useAnswer'
import { FoundRows } from './FoundRows'
import { LostAnswer } from './LostAnswer'
import { rowText } from './rowText'
import { Spinner } from '../motion/Spinner'
import { SearchField } from '../fields/SearchField'

export type SearchableListProps<Row> = {
  itemsData?: Row[]
  /** In place of `itemsData`: the list as the server gives it, or what became of it. */
  answer?: Answered<Row[]>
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
  answer,
  itemsData = answer?.data ?? [],
  nameProp,
  onItemSelected,
  isLoading = answer?.isLoading && !answer.data,
  searchStyle,
  ...rows
}: Props<Row>) {
  const [search, setSearch] = useState('')
  if (answer && !answer.data && !isLoading) return <LostAnswer answer={answer} />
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
