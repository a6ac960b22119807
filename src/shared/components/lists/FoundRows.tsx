import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../../i18n'
import type { Answered } from '../../useAnswer'
import { contains } from '../../../utils/search'
import { AppText } from '../content/AppText'
import { ChoiceMark } from '../choices/ChoiceMark'
import { ForwardIcon } from '../content/Icon'
import { Spinner } from '../motion/Spinner'
import { Notice } from '../pages/Notice'
import { LostAnswer } from './LostAnswer'
import { NothingFound } from './NothingFound'
import { RowList } from './RowList'
import { Touchable } from '../buttons/Touchable'

type Props<Row> = {
  answer: Answered<readonly Row[]>
  textOf: (row: Row) => string
  search: string
  /** Further texts of a row that the search looks at. */
  alsoSearched?: (row: Row) => unknown[]
  /** Of rows with the same text only the first is shown. */
  isUnique?: boolean
  onPick: (row: Row) => void
  /** The currently selected row. */
  isChosen?: (row: Row) => boolean
  /** Shown before a row's text. */
  image?: (row: Row) => ReactNode
  /** The list's name for screen readers. */
  label?: string
}

/** The search results to pick from, or a message that there are none. */
export function FoundRows<Row>({
  answer,
  textOf,
  search,
  alsoSearched,
  isUnique,
  onPick,
  isChosen,
  image,
  label,
}: Props<Row>) {
  const seen = new Set<string>()
  const found = answer.data
    ?.map((row) => ({ row, text: textOf(row) }))
    .filter(
      ({ row, text }) =>
        contains([text, ...(alsoSearched?.(row) ?? [])], search) &&
        !(isUnique && seen.has(text)) &&
        seen.add(text),
    )

  if (!found)
    return answer.isLoading ? (
      <Spinner size="large" style={styles.loading} />
    ) : (
      <LostAnswer answer={answer} />
    )
  if (!answer.data?.length) return <Notice fills text={t('General.NoChoices')} />
  if (!found.length) return <NothingFound searchText={search} />
  return (
    <RowList
      rows={found}
      search={search}
      role={isChosen ? 'listbox' : 'list'}
      label={label}
      style={styles.list}
      contentStyle={styles.end}
      renderRow={({ row, text }) => (
        <Touchable
          role={isChosen ? 'option' : 'button'}
          aria-selected={isChosen?.(row)}
          onPress={() => onPick(row)}
          style={styles.row}
        >
          {image?.(row)}
          <AppText size="body" style={styles.text}>
            {text}
          </AppText>
          {isChosen ? <ChoiceMark isChosen={isChosen(row)} /> : <ForwardIcon />}
        </Touchable>
      )}
    />
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1, minHeight: 160 },
  list: { flex: 1 },
  end: { paddingBottom: 40 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(0, 0, 0, 0.05)',
  },
  text: { flex: 1 },
})
