import { useMemo, useRef, useState, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { localized } from '../../i18n'
import { contains } from '../../utils/search'
import { AppColors } from '../colors'
import { AppText } from './AppText'
import { ForwardIcon } from './Icon'
import { NothingFound } from './NothingFound'
import { RowList } from './RowList'
import { SearchField } from './SearchField'
import { Touchable } from './Touchable'

export type SearchableListProps<Row> = {
  itemsData?: Row[]
  /** The field that is shown and searched. */
  nameProp: string
  onItemSelected: (row: Row) => void
  /** Drawn before a row's text. */
  image?: (row: Row) => ReactNode
}

type Props<Row> = SearchableListProps<Row> & {
  /** The field holds a text in both languages. */
  isLanguages?: boolean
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
  image,
  isLanguages,
  isUnique,
  pause = Infinity,
  isLoading,
  searchStyle,
}: Props<Row>) {
  const [search, setSearch] = useState('')
  const pickedAt = useRef(-Infinity)

  const found = useMemo(() => {
    const seen = new Set<string>()
    return itemsData
      .map((row) => {
        const value = (row as Record<string, unknown>)[nameProp]
        return { row, text: isLanguages ? localized(value as object) : String(value ?? '') }
      })
      .filter(
        ({ text }) => contains([text], search) && !(isUnique && seen.has(text)) && seen.add(text),
      )
  }, [itemsData, nameProp, isLanguages, isUnique, search])

  const pick = (row: Row) => {
    if (Date.now() - pickedAt.current < pause) return
    pickedAt.current = Date.now()
    onItemSelected(row)
  }

  return (
    <>
      <View style={searchStyle}>
        <SearchField searchText={search} setSearchText={setSearch} />
      </View>
      {isLoading && (
        <ActivityIndicator size="large" color={AppColors.appBlue} style={styles.loading} />
      )}
      {!isLoading && !found.length && !!search && <NothingFound searchText={search} />}
      {!isLoading && (
        <RowList
          rows={found}
          search={search}
          style={styles.list}
          contentStyle={styles.end}
          renderRow={({ row, text }) => (
            <Touchable onPress={() => pick(row)} style={styles.row}>
              {image?.(row)}
              <AppText fontSize={17} lineHeight={24} style={styles.text}>
                {text}
              </AppText>
              <ForwardIcon />
            </Touchable>
          )}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
  list: { flex: 1 },
  end: { paddingBottom: 40 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 18,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(0, 0, 0, 0.05)',
  },
  text: { flex: 1 },
})
