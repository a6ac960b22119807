import Check from 'lucide/dist/esm/icons/check.mjs'
import Copy from 'lucide/dist/esm/icons/copy.mjs'
import { StyleSheet } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { space } from '../../theme'
import { useCopy } from '../../useCopy'
import { AppText } from '../content/AppText'
import { Icon } from '../content/Icon'
import { Touchable } from './Touchable'

type Props = {
  text: string
  /** Describes the text to screen readers, so that a secret code isn't read out by itself. */
  name?: string
  /** The label beside the icon, before and after copying. */
  words?: { copy: string; copied: string }
}

/** Copies a text and confirms it for a moment. */
export function CopyButton({ text, name = text, words }: Props) {
  const { isCopied, copy } = useCopy(text, words && Infinity)
  const color = isCopied ? AppColors.green : AppColors.outlineBlue
  return (
    <Touchable
      label={`${t('RuzOvEriv.Copy')} ${name}`}
      hitSlop={10}
      onPress={copy}
      style={styles.button}
    >
      <Icon of={isCopied ? Check : Copy} size={18} color={color} />
      {(isCopied || words) && (
        <AppText size="note" color={color} role={isCopied ? 'status' : undefined}>
          {isCopied ? (words?.copied ?? t('cards.toastMsg')) : words?.copy}
        </AppText>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: space.xs, padding: space.xs },
})
