import type { ReactNode } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { money, type Fils } from '../../../utils/amounts'
import { ink, space } from '../../theme'
import { AppText } from '../content/AppText'

type Props = {
  label: string
  /** A text or any other element. */
  value?: ReactNode
  /** Replaces `value`. */
  fils?: Fils
  /** Emphasises the row, such as a total. */
  isStrong?: boolean
  /** The colour of the value. */
  color?: string
}

/** A label with its value, for receipts, summaries and details. */
export function ValueRow({ label, value, fils, isStrong, color = ink.strong }: Props) {
  const text = fils === undefined ? value : money(fils)
  const size = isStrong ? 'heading' : 'label'
  const isText = typeof text === 'string' || typeof text === 'number'
  return (
    // On phones screen readers read label and value as one element; browsers use the roles.
    <View accessible={Platform.OS !== 'web' && isText ? true : undefined} style={styles.row}>
      <AppText
        role={'term' as never}
        size={size}
        color={isStrong ? ink.strong : ink.soft}
        style={styles.label}
      >
        {label}
      </AppText>
      {isText ? (
        <AppText
          role={'definition' as never}
          size={size}
          textAlign="right"
          color={color}
          selectable
          style={styles.value}
        >
          {text}
        </AppText>
      ) : (
        <View style={styles.other}>{text}</View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // A value that doesn't fit beside its label wraps to the next line.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.l, paddingVertical: space.s },
  label: { maxWidth: '100%' },
  value: { flexGrow: 1, flexShrink: 1, maxWidth: '100%' },
  other: { flexGrow: 1, flexShrink: 1, maxWidth: '100%', alignItems: 'flex-end' },
})
