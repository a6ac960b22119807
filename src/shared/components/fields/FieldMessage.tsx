import CircleExclamationPoint from 'lucide/dist/esm/icons/circle-exclamation-point.mjs'
import { useEffect } from 'react'
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { Icon } from '../content/Icon'

type Props = {
  /** What the field refers readers to. */
  id?: string
  text?: string
  isError?: boolean
}

/** The line under a field. Its place is always kept, so that nothing jumps when an error comes. */
export function FieldMessage({ id, text, isError }: Props) {
  useEffect(() => {
    // The other systems read what changes here by themselves.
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
