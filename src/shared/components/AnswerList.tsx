/*
 * One `FlatList` shows the rows of an answer, with optional headings between them. The rows are
 * first flattened into lines, and each line is then drawn as a heading or by the caller's
 * `renderRow`. When there are no lines, one replacement stands in their place: no match, loading,
 * empty or failed. The header and pulling to reload stay available in each of these states.
 */
import CloudOff from 'lucide/dist/esm/icons/cloud-off.mjs'
import { useMemo, type ReactElement } from 'react'
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { AppColors } from '../colors'
import { noAnswerText } from '../messages'
import { space } from '../theme'
import type { AnswerOf } from '../useAnswer'
import { AppText } from './AppText'
import type { Drawing } from './Icon'
import { NothingFound } from './NothingFound'
import { Skeleton } from './Skeleton'
import { VQButton } from './VQButton'

type Props<Row> = {
  /**
   * Its `data` is missing until an answer has come, while an empty array is an answer with no
   * rows. The two lead to different pages.
   */
  answer: AnswerOf<Row[]>
  /** The rows that a search or a filter has left; all of them when left out. */
  rows?: Row[]
  /**
   * It does not filter anything here; it is handed to the page that says nothing was found. The
   * caller filters and passes `rows`.
   */
  search?: string
  /**
   * The index is the row's place in `rows`, not among the lines, so headings do not shift it.
   */
  keyOf: (row: Row, index: number) => string
  renderRow: (row: Row) => ReactElement
  /** Rows of the same heading stand together under it, such as those of a day. */
  headingOf?: (row: Row) => string
  /** What the page says when there is nothing yet. */
  empty: { icon: Drawing; title: string; text?: string; action?: ReactElement }
  header?: ReactElement
  rowHeight?: number
}

type Line<Row> = { heading: string } | { row: Row; index: number }

/**
 * Puts a heading before a row whose heading differs from that of the row before. Headings Mon,
 * Mon, Tue give the lines Mon, row 0, row 1, Tue, row 2. Rows must therefore arrive ordered by
 * heading: Mon, Tue, Mon would give Mon twice, and both lines would get the same list key.
 */
function linesOf<Row>(rows: Row[], headingOf?: (row: Row) => string): Line<Row>[] {
  let last: string | undefined
  return rows.flatMap((row, index): Line<Row>[] => {
    const heading = headingOf?.(row)
    const isNew = heading !== undefined && heading !== last
    last = heading
    return isNew ? [{ heading }, { row, index }] : [{ row, index }]
  })
}

/** A list of the server's in all its states. It draws only what is seen. */
export function AnswerList<Row>({
  answer,
  rows = answer.data,
  search = '',
  keyOf,
  renderRow,
  headingOf,
  empty,
  header,
  rowHeight = 84,
}: Props<Row>) {
  const { data, isLoading, trouble, reload } = answer
  // The lines are rebuilt when `headingOf` is a new function, so a caller should keep it stable,
  // for example by declaring it outside its component.
  const lines = useMemo(() => linesOf(rows ?? [], headingOf), [rows, headingOf])

  // The order of the checks decides the page. Data with rows means that a search or filter has
  // removed them. Loading comes before the empty page, so an empty list that reloads shows
  // placeholders again. What remains is neither data nor loading, which is a failure with a button
  // to retry.
  const instead = () => {
    if (data?.length) return <NothingFound searchText={search} />
    if (isLoading)
      return (
        <View aria-busy>
          {Array.from({ length: 6 }, (_, index) => (
            <Skeleton key={index} style={[styles.skeleton, { height: rowHeight }]} />
          ))}
        </View>
      )
    if (data) return <Place {...empty} />
    return (
      <Place
        icon={CloudOff}
        tone="red"
        title={t('General.PleaseTryAgain')}
        text={trouble || noAnswerText()}
        action={
          <VQButton type="outline" title={t('General.Retry')} onPress={() => void reload()} />
        }
      />
    )
  }

  return (
    <FlatList
      data={lines}
      keyExtractor={(line) => ('row' in line ? keyOf(line.row, line.index) : `# ${line.heading}`)}
      renderItem={({ item }) =>
        'row' in item ? (
          renderRow(item.row)
        ) : (
          <AppText bold fontSize={14} color={AppColors.textColor} role="heading" style={styles.day}>
            {item.heading}
          </AppText>
        )
      }
      ListHeaderComponent={header}
      ListEmptyComponent={instead()}
      initialNumToRender={12}
      windowSize={7}
      role={lines.length ? 'list' : undefined}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      refreshControl={
        <RefreshControl refreshing={isLoading && !!data} onRefresh={() => void reload()} />
      }
      style={styles.fill}
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * Shared by the empty and the failed page. It grows to fill the list, which works because the
 * list's content itself has `flexGrow`.
 */
const Place = ({ icon, tone, title, text, action }: Props<never>['empty'] & { tone?: 'red' }) => (
  <View style={styles.place}>
    <IconArt of={icon} size={140} tone={tone} />
    <AppText bold fontSize={18} textAlign="center" color={AppColors.lightBlue} mt={space.xl}>
      {title}
    </AppText>
    {!!text && (
      <AppText textAlign="center" lineHeight={22} color={AppColors.textColor}>
        {text}
      </AppText>
    )}
    {action}
  </View>
)

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: space.xxl },
  skeleton: { marginHorizontal: space.xl, marginVertical: space.xs + 2 },
  day: { marginHorizontal: space.xl, marginTop: space.l, marginBottom: space.s },
  place: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    paddingHorizontal: space.xxl,
    paddingVertical: 60,
  },
})
