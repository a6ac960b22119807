import CircleExclamationPoint from 'lucide/dist/esm/icons/circle-exclamation-point.mjs'
import { StyleSheet } from 'react-native'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { Announced } from '../content/Announced'
import { AppText } from '../content/AppText'
import { Icon } from '../content/Icon'

type Props = {
  /** The id that the field's `aria-describedby` refers to. */
  id?: string
  text?: string
  isError?: boolean
  /** The field's text, if it is typed. */
  typed?: string
}

/** The message under a field. Its space is always reserved, so that nothing moves when an error appears. */
export function FieldMessage({ id, text, isError, typed }: Props) {
  return (
    <Announced id={id} text={isError ? text : ''} typed={typed} style={styles.line}>
      {!!text && isError && (
        <Icon of={CircleExclamationPoint} size={14} color={AppColors.errorRed} />
      )}
      {!!text && (
        <AppText size="small" color={isError ? AppColors.errorRed : ink.soft} style={styles.text}>
          {text}
        </AppText>
      )}
    </Announced>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 5, minHeight: 34, paddingTop: 6, paddingBottom: 12 },
  text: { flexShrink: 1 },
})
