import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../../i18n'
import { space } from '../../theme'
import { answerOf, type Choices } from '../../useAnswer'
import { SearchField } from '../fields/SearchField'
import { TobNavBar } from '../pages/TobNavBar'
import { FoundRows } from './FoundRows'
import { rowText } from './rowText'

export type SearchPickerListProps<Row> = {
  rows: Choices<Row>
  /** The property that is shown and searched: a text, or an object with both languages. */
  nameProp: string
  onItemSelected: (row: Row) => void
  /** Shown before a row's text. */
  image?: (row: Row) => ReactNode
  /** Of rows with the same text only the first is shown. */
  isUnique?: boolean
  isShowNavbar?: boolean
  title?: string
  /** Called by the back arrow instead of going back. */
  onBack?: () => void
}

/** A searchable list as a page. The screen decides what happens after a pick. */
export function SearchPickerList<Row extends object>({
  rows,
  nameProp,
  onItemSelected,
  isShowNavbar = true,
  title = t('RechargeFlow.SelectOption'),
  onBack,
  ...list
}: SearchPickerListProps<Row>) {
  const [search, setSearch] = useState('')
  const answer = answerOf(rows)
  return (
    <>
      {isShowNavbar && <TobNavBar title={title} onBack={onBack} />}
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
