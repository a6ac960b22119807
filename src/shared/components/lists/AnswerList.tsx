import { memo, useEffect, useMemo, useRef, useState, type ReactElement } from 'react'
import { FlatList, RefreshControl, StyleSheet, View, type ScrollViewProps } from 'react-native'
import { IconArt } from '../../../assets/svg/Art'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { ink, space } from '../../theme'
import type { Answered } from '../../useAnswer'
import { AppText } from '../content/AppText'
import type { Drawing } from '../content/Icon'
import { LostAnswer } from './LostAnswer'
import { NothingFound } from './NothingFound'
import { Notice } from '../pages/Notice'
import { Skeleton } from './Skeleton'

export type AnswerListProps<Row> = {
  answer: Answered<Row[]>
  /** The rows that a search or a filter has left; all of them when left out. */
  rows?: Row[]
  search?: string
  keyOf: (row: Row, index: number) => string
  renderRow: (row: Row) => ReactElement
  /** Rows of the same heading stand together under it, such as those of a day. */
  headingOf?: (row: Row) => string
  /** What the page says when there is nothing yet. */
  empty: { icon: Drawing; title: string; text?: string; action?: ReactElement }
  /** The service also refuses when there is nothing: its reason stands on the empty page. */
  isRefusalEmpty?: boolean
  /** Hears which rows have come into sight. */
  onSight?: (rows: Row[]) => void
  header?: ReactElement
  onScroll?: ScrollViewProps['onScroll']
  rowHeight?: number
  /** Room below the rows, for what lies over the page's end. */
  endSpace?: number
}

type Line<Row> = { heading: string } | { row: Row; index: number }

function linesOf<Row>(rows: Row[], headingOf?: (row: Row) => string): Line<Row>[] {
  let last: string | undefined
  return rows.flatMap((row, index): Line<Row>[] => {
    const heading = headingOf?.(row)
    const isNew = heading !== undefined && heading !== last
    last = heading
    return isNew ? [{ heading }, { row, index }] : [{ row, index }]
  })
}

type DrawnLineProps<Row> = {
  line: Line<Row>
  isList: boolean
  renderRow: (row: Row) => ReactElement
}

// While it scrolls, the list asks for every line again that is in sight.
const DrawnLine = memo(function DrawnLine<Row>({ line, isList, renderRow }: DrawnLineProps<Row>) {
  return (
    <View role={isList ? 'listitem' : undefined}>
      {'row' in line ? (
        renderRow(line.row)
      ) : (
        <AppText bold color={ink.soft} role="heading" style={styles.day}>
          {line.heading}
        </AppText>
      )}
    </View>
  )
}) as <Row>(props: DrawnLineProps<Row>) => ReactElement

/** A list of the server's in all its states. It draws only what is seen. */
export function AnswerList<Row>({
  answer,
  rows = answer.data,
  search = '',
  keyOf,
  renderRow,
  headingOf,
  empty,
  isRefusalEmpty = false,
  onSight,
  header,
  onScroll,
  rowHeight = 84,
  endSpace = space.xxl,
}: AnswerListProps<Row>) {
  const { data, isLoading, trouble, reload } = answer
  const { bottom } = useSafeAreaInsets()
  const lines = useMemo(() => linesOf(rows ?? [], headingOf), [rows, headingOf])

  // The list takes one listener for good.
  const hear = useRef(onSight)
  useEffect(() => {
    hear.current = onSight
  })
  const [look] = useState(() => ({ viewableItems }: { viewableItems: { item: Line<Row> }[] }) => {
    hear.current?.(viewableItems.flatMap(({ item }) => ('row' in item ? item.row : [])))
  })

  // To readers a list has rows and nothing else.
  const isList = !!lines.length && !header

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
    const { icon, title, action } = empty
    const refusal = !data && isRefusalEmpty && trouble?.outcome === 'refused' && trouble
    if (!data && !refusal) return <LostAnswer answer={answer} />
    const text = (refusal && refusal.message) || empty.text
    return (
      <Notice fills art={<IconArt of={icon} size={140} />} heading={title} text={text}>
        {action}
      </Notice>
    )
  }

  return (
    <FlatList
      data={lines}
      keyExtractor={(line) => ('row' in line ? keyOf(line.row, line.index) : `# ${line.heading}`)}
      renderItem={({ item }) => <DrawnLine line={item} isList={isList} renderRow={renderRow} />}
      ListHeaderComponent={header}
      ListEmptyComponent={instead()}
      onViewableItemsChanged={look}
      onScroll={onScroll}
      scrollEventThrottle={16}
      initialNumToRender={12}
      windowSize={7}
      role={isList ? 'list' : undefined}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      refreshControl={
        <RefreshControl refreshing={isLoading && !!data} onRefresh={() => void reload()} />
      }
      style={styles.fill}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: Math.max(endSpace, bottom + space.l) }}
    />
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  skeleton: { marginHorizontal: space.xl, marginVertical: space.xs + 2 },
  day: { marginHorizontal: space.xl, marginTop: space.l, marginBottom: space.s },
})
