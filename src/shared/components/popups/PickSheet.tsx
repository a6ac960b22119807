import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { answerOf, type Choices } from '../../useAnswer'
import { ink, space } from '../../theme'
import { SearchBox } from '../fields/SearchBox'
import { FoundRows } from '../lists/FoundRows'
import { rowText } from '../lists/rowText'
import { Sheet } from './Sheet'

type Props<Row> = {
  visible: boolean
  onClose: () => void
  title?: string
  rows: Choices<Row>
  /** The property that is shown and searched: a text, or an object with both languages. */
  show: keyof Row & string
  /** The currently selected row. */
  chosen?: Row | null
  onPick: (row: Row) => void
  /** Shown before a row's text. */
  image?: (row: Row) => ReactNode
}

/** Lists with more rows than this get a search field. */
const FEW = 8

/** A sheet with a list to pick one row from. */
export function PickSheet<Row extends object>({
  visible,
  onClose,
  title,
  rows,
  show,
  chosen,
  onPick,
  image,
}: Props<Row>) {
  const [search, setSearch] = useState('')
  const [isSearching, setSearching] = useState(false)
  const close = () => {
    setSearch('')
    setSearching(false)
    onClose()
  }
  const hasMany = (answerOf(rows).data?.length ?? 0) > FEW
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
      {hasMany && (
        <SearchBox
          value={search}
          onChange={setSearch}
          onFocus={() => setSearching(true)}
          style={styles.search}
        />
      )}
      <FoundRows
        answer={answerOf(rows)}
        textOf={(row) => rowText(row, show)}
        search={search}
        alsoSearched={(row) => [row[show], (row as Record<string, unknown>)[`${show}Ar`]]}
        isChosen={(row) => !!chosen && rowText(row, show) === rowText(chosen, show)}
        image={image}
        onPick={(row) => {
          onPick(row)
          close()
        }}
        label={title}
      />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 0 },
  search: { marginHorizontal: space.l, marginBottom: space.s, backgroundColor: ink.fill },
})
