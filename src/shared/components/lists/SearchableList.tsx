import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { space } from '../../theme'
import { answerOf, type Choices } from '../../useAnswer'
import { FoundRows } from './FoundRows'
import { rowText } from './rowText'
import { SearchField } from '../fields/SearchField'

export type SearchableListProps<Row> = {
  rows: Choices<Row>
  /** The property that is shown and searched: a text, or an object with both languages. */
  nameProp: string
  onItemSelected: (row: Row) => void
  /** Shown before a row's text. */
  image?: (row: Row) => ReactNode
}

type Props<Row> = SearchableListProps<Row> & {
  /** Of rows with the same text only the first is shown. */
  isUnique?: boolean
  /** Milliseconds after a pick until the next one is accepted. Without it only the first pick counts. */
  pause?: number
}

/** A list to pick from, with a search field above it. */
export function SearchableList<Row extends object>({
  rows,
  nameProp,
  onItemSelected,
  ...list
}: Props<Row>) {
  const [search, setSearch] = useState('')
  const answer = answerOf(rows)
  return (
    <>
      {(!!answer.data?.length || answer.isLoading) && (
        <SearchField searchText={search} setSearchText={setSearch} style={styles.search} />
      )}
      <FoundRows
        {...list}
        answer={answer}
        textOf={(row) => rowText(row, nameProp as keyof Row)}
        search={search}
        onPick={onItemSelected}
      />
    </>
  )
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.xl, marginBottom: space.m },
})
