import { useEffect, useRef, useState, type ComponentRef, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AppColors } from '../../colors'
import { Guard } from '../pages/Guard'
import { Spinner } from '../motion/Spinner'
import { ScrollView } from '../pages/ScrollView'

type Props<Row> = {
  rows: Row[]
  /** The search text. The list scrolls to the top when it changes. */
  search?: string
  renderRow: (row: Row) => ReactNode
  /** How many rows are rendered first, and how many are added near the end. */
  first?: number
  more?: number
  /** How long the spinner shows before more rows are added, in milliseconds. */
  wait?: number
  /** "listbox" for rows with the role "option". */
  role?: 'list' | 'listbox'
  /** The list's name for screen readers. */
  label?: string
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
}

/**
 * A long list that renders rows as the user scrolls. `FlatList` would do it too, but adds
 * 15 KB to the browser's first page.
 */
export function RowList<Row>({
  rows,
  search = '',
  renderRow,
  first = 30,
  more = 30,
  wait = 0,
  role = 'list',
  label,
  style,
  contentStyle,
}: Props<Row>) {
  const [count, setCount] = useState(first)
  const [isGrowing, setGrowing] = useState(false)
  const [shown, setShown] = useState(search)
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)
  const place = useRef({ top: 0, height: 0, content: 0 })

  if (search !== shown) {
    setShown(search)
    setCount(first)
    setGrowing(false)
  }
  useEffect(() => scroll.current?.scrollTo({ y: 0, animated: false }), [search])
  useEffect(() => {
    if (!isGrowing) return
    const timer = setTimeout(() => {
      setCount((drawn) => drawn + more)
      setGrowing(false)
    }, wait)
    return () => clearTimeout(timer)
  }, [isGrowing, more, wait])

  const hasMore = count < rows.length
  const look = (seen: Partial<typeof place.current>) => {
    const { top, height, content } = Object.assign(place.current, seen)
    if (hasMore && height && content - top - height < height / 2) setGrowing(true)
  }

  return (
    <ScrollView
      ref={scroll}
      role={role as 'list'}
      aria-label={label}
      style={style}
      contentContainerStyle={contentStyle}
      keyboardDismissMode="on-drag"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => look({ top: nativeEvent.contentOffset.y })}
      onLayout={({ nativeEvent }) => look({ height: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => look({ content })}
    >
      {rows.slice(0, count).map((row, index) => (
        <View key={index} role={role === 'list' ? 'listitem' : undefined}>
          <Guard of={row}>
            <Drawn draw={() => renderRow(row)} />
          </Guard>
        </View>
      ))}
      {isGrowing && wait > 0 && <Spinner color={AppColors.gray} style={styles.wheel} />}
    </ScrollView>
  )
}

const Drawn = ({ draw }: { draw: () => ReactNode }) => draw()

const styles = StyleSheet.create({ wheel: { padding: 16 } })
