import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchBox } from '../../../shared/components/fields/SearchBox'
import { FoundRows } from '../../../shared/components/lists/FoundRows'
import { rowText } from '../../../shared/components/lists/rowText'
import { ink, space } from '../../../shared/theme'
import {
  answerOf,
  mapAnswered,
  useAnswer,
  type Answered,
  type Choices,
  type Fetched,
} from '../../../shared/useAnswer'
import { contains } from '../../../utils/search'
import { OTHER_COMPANY } from './pages'

type Props = {
  /** The list's name for screen readers. */
  label: string
  rows: Choices<object> | Fetched<object[]>
  show: string
  chosen: object | null
  /** Shows only rows that match the search, and after them the row for other companies. */
  isCompanyList?: boolean
  onPick: (row: object) => void
}

export const ChoiceList = ({ rows, ...list }: Props) =>
  typeof rows === 'function' ? (
    <LoadedChoices rows={rows} {...list} />
  ) : (
    <Rows answer={answerOf(rows)} {...list} />
  )

const LoadedChoices = ({ rows, ...list }: Omit<Props, 'rows'> & { rows: Fetched<object[]> }) => (
  <Rows answer={useAnswer(rows)} hasSearch {...list} />
)

const isOther = (row: object) => 'Value' in row && row.Value === OTHER_COMPANY

function Rows({
  label,
  answer,
  show,
  chosen,
  isCompanyList,
  hasSearch,
  onPick,
}: Omit<Props, 'rows'> & { answer: Answered<readonly object[]>; hasSearch?: boolean }) {
  const [search, setSearch] = useState('')
  const textOf = (row: object) => rowText(row, show as never)
  const companies = (rows: readonly object[]) => [
    ...rows.filter((row) => !isOther(row) && contains([textOf(row)], search)),
    ...rows.filter(isOther),
  ]
  const isWaiting = isCompanyList && !!answer.data && !search && !chosen
  return (
    <View style={styles.list}>
      {hasSearch && <SearchBox value={search} onChange={setSearch} style={styles.search} />}
      {!isWaiting && (
        <FoundRows
          answer={isCompanyList ? mapAnswered(answer, companies) : answer}
          search={isCompanyList ? '' : search}
          textOf={textOf}
          isChosen={(row) => !!chosen && textOf(row) === textOf(chosen)}
          onPick={onPick}
          label={label}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  search: { marginHorizontal: space.xl, marginBottom: space.s, backgroundColor: ink.tint },
})
