import { memo, useEffect, useMemo, useRef, useState, type ReactElement } from 'react'
import { FlatList, Platform, StyleSheet, View, type ScrollViewProps } from 'react-native'
import { IconArt } from '../../../assets/svg/Art'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { t } from '../../../i18n'
import { ink, space } from '../../theme'
import type { Answered } from '../../useAnswer'
import { VQButton } from '../buttons/VQButton'
import { Announced, Spoken } from '../content/Announced'
import { AppText } from '../content/AppText'
import type { Drawing } from '../content/Icon'
import { linesOf, type Line } from './linesOf'
import { LostAnswer } from './LostAnswer'
import { LostPart } from './LostPart'
import { NothingFound } from './NothingFound'
import { AboveKeyboard } from '../pages/AboveKeyboard'
import { Notice } from '../pages/Notice'
import { PullToRefresh } from './PullToRefresh'
import { Skeleton } from './Skeleton'

export type AnswerListProps<Row> = {
  answer: Answered<Row[]>
  /** The rows that match a search or filter; all rows by default. */
  rows?: Row[]
  search?: string
  /** The server was asked for a part of the rows only: an empty list doesn't mean that there are none. */
  isPart?: boolean
  /** The list starts at its top again when this changes, such as with another filter. */
  part?: string
  keyOf: (row: Row, index: number) => string
  renderRow: (row: Row) => ReactElement
  /** Returns a row's section title, such as its day. Rows with the same title are grouped. */
  headingOf?: (row: Row) => string
  /** Shown when the list is empty. */
  empty: { icon: Drawing; title: string; text?: string; action?: ReactElement }
  /** For services that also refuse when the list is empty: the page shows the reason, and no error. */
  isRefusalEmpty?: boolean
  /** Called with the rows that have become visible. */
  onSight?: (rows: Row[]) => void
  header?: ReactElement
  onScroll?: ScrollViewProps['onScroll']
  rowHeight?: number
  /** Padding below the rows, for controls that overlay the end of the page. */
  endSpace?: number
}

type DrawnLineProps<Row> = {
  line: Line<Row>
  isList: boolean
  renderRow: (row: Row) => ReactElement
}

// The list asks for each visible line again while it scrolls, so `memo` skips unchanged ones.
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

/** A list from the server in all its states: loading, empty, failed, filled. Only visible rows are rendered. */
export function AnswerList<Row>({
  answer,
  rows = answer.data,
  search = '',
  isPart,
  part,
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

  // The list doesn't accept a new listener after its first render.
  const latestOnSight = useRef(onSight)
  useEffect(() => {
    latestOnSight.current = onSight
  })
  const [reportVisible] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { item: Line<Row> }[] }) => {
        latestOnSight.current?.(
          viewableItems.flatMap(({ item }) => ('row' in item ? item.row : [])),
        )
      },
  )

  // Rows that can't be read again stay, but must not look complete.
  const lostPart = data && trouble && <LostPart answer={answer} mh={space.xl} mv={space.m} />
  const top = (lostPart || header) && (
    <>
      {lostPart}
      {header}
    </>
  )
  // For screen readers a list may contain rows only.
  const isList = !!lines.length && !top

  const emptyContent = () => {
    if (data?.length || (data && isPart)) return <NothingFound searchText={search} />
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
    // Only the server knows whether there is nothing: its reason replaces the texts that say so.
    const reason = refusal && refusal.message
    const notice = (
      <Notice
        fills
        isNews={!!refusal}
        art={<IconArt of={icon} size={140} />}
        heading={reason ? undefined : title}
        text={reason || empty.text}
      >
        {refusal && (
          <VQButton type="outline" title={t('General.Retry')} onPress={() => void reload()} />
        )}
        {action}
      </Notice>
    )
    if (!search) return notice
    return (
      <Announced text={title} typed={search} style={styles.nothing}>
        {notice}
      </Announced>
    )
  }

  const state = isLoading ? t('General.Loading') : data ? t('General.Loaded') : ''
  return (
    <AboveKeyboard>
      <Spoken>{state}</Spoken>
      <FlatList
        key={part}
        data={lines}
        keyExtractor={(line) => ('row' in line ? keyOf(line.row, line.index) : `# ${line.heading}`)}
        renderItem={({ item }) => <DrawnLine line={item} isList={isList} renderRow={renderRow} />}
        ListHeaderComponent={top || undefined}
        ListEmptyComponent={emptyContent()}
        onViewableItemsChanged={reportVisible}
        onScroll={onScroll}
        scrollEventThrottle={16}
        initialNumToRender={12}
        windowSize={7}
        role={isList ? 'list' : undefined}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={<PullToRefresh onRefresh={reload} />}
        // Scrolls a row that the keyboard reaches clear of what covers the page's end.
        style={[
          styles.fill,
          Platform.OS === 'web' && ({ scrollPaddingBottom: endSpace } as object),
        ]}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: Math.max(endSpace, bottom + space.l) }}
      />
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  nothing: { flexGrow: 1 },
  skeleton: { marginHorizontal: space.xl, marginVertical: space.xs + 2 },
  day: { marginHorizontal: space.xl, marginTop: space.l, marginBottom: space.s },
})
