import CircleExclamationPoint from 'lucide/dist/esm/icons/circle-exclamation-point.mjs'
import { useEffect } from 'react'
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { Icon } from '../content/Icon'

type Props = {
  /** The id that the field's `aria-describedby` refers to. */
  id?: string
  text?: string
  isError?: boolean
}

/** The message under a field. Its space is always reserved, so that nothing moves when an error appears. */
export function FieldMessage({ id, text, isError }: Props) {
  useEffect(() => {
    // The other systems announce changes here automatically.
    if (Platform.OS === 'ios' && isError && text) AccessibilityInfo.announceForAccessibility(text)
  }, [isError, text])
  return (
    <View id={id} aria-live="polite" style={styles.line}>
      {!!text && isError && (
        <Icon of={CircleExclamationPoint} size={14} color={AppColors.errorRed} />
      )}
      {!!text && (
        <AppText size="small" color={isError ? AppColors.errorRed : ink.soft} style={styles.text}>
          {text}
        </AppText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 5, minHeight: 34, paddingTop: 6, paddingBottom: 12 },
  text: { flexShrink: 1 },
})
