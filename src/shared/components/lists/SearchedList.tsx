import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { contains } from '../../../utils/search'
import { space } from '../../theme'
import { AnswerList, type AnswerListProps } from './AnswerList'
import { SearchField } from '../fields/SearchField'

type Props<Row> = Omit<AnswerListProps<Row>, 'rows' | 'search'> & {
  /** The texts of a row that the search looks at: in both languages, or only in the current one. */
  textsOf: (row: Row) => unknown[]
  /** A shorter text doesn't start the search yet. */
  least?: number
  /** The rows to show before a search; all rows by default. */
  before?: Row[]
  /** The part of the list that is open, such as a tab. The search resets when it changes. */
  part?: string
  event?: string
  autoFocus?: boolean
}

/** A list from the server with a search field above it. */
export function SearchedList<Row>({
  answer,
  textsOf,
  least = 1,
  before = answer.data,
  part,
  event,
  autoFocus,
  ...list
}: Props<Row>) {
  const [typed, setTyped] = useState('')
  const [search, setSearch] = useState('')
  const type = (text: string) => {
    setTyped(text)
    if (!text || text.length >= least) setSearch(text)
  }
  const [lastPart, setLastPart] = useState(part)
  if (part !== lastPart) {
    setLastPart(part)
    type('')
  }
  const shown = search
    ? { answer, rows: answer.data?.filter((row) => contains(textsOf(row), search)) }
    : { answer: { ...answer, data: answer.data && before } }
  return (
    <>
      <SearchField
        searchText={typed}
        setSearchText={type}
        event={event}
        autoFocus={autoFocus}
        style={styles.search}
      />
      <AnswerList {...list} {...shown} search={search} />
    </>
  )
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.xl, marginBottom: space.m },
})
