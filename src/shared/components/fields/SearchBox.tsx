import Search from 'lucide/dist/esm/icons/search.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { ScreenHeight } from '../../screen'
import { BaseInput } from './BaseInput'
import { Icon } from '../content/Icon'
import { IconButton } from '../buttons/IconButton'

type Props = {
  value: string
  onChange: (text: string) => void
  /** Called when the typing ends, unless it ends with a tap on one of the box's own buttons. */
  onDone?: (text: string) => void
  onFocus?: () => void
  autoFocus?: boolean
  style?: StyleProp<ViewStyle>
  /** Shown at the end of the box. */
  children?: ReactNode
}

/** The base of every search field. */
export function SearchBox({ value, onChange, onDone, onFocus, autoFocus, style, children }: Props) {
  const [isFocused, setFocused] = useState(false)
  const isSettled = useRef(true)
  function finish() {
    isSettled.current = true
    onDone?.(value)
  }
  return (
    <View style={[searchStyles.box, style, isFocused && styles.focused]}>
      <Icon of={Search} size={20} color={ink.soft} />
      <BaseInput
        value={value}
        onChangeText={(text) => {
          isSettled.current = false
          onChange(text)
        }}
        onFocus={() => {
          setFocused(true)
          onFocus?.()
        }}
        onBlur={() => {
          setFocused(false)
          if (!isSettled.current) finish()
        }}
        // Also repeats the last search.
        onSubmitEditing={finish}
        aria-label={t('General.Search')}
        placeholder={t('General.Search')}
        returnKeyType="search"
        autoFocus={autoFocus}
        autoComplete="off"
        style={styles.input}
      />
      <View style={styles.buttons} onPointerDown={() => (isSettled.current = true)}>
        {!!value && (
          <IconButton
            of={X}
            size={20}
            color={ink.soft}
            label={t('General.Clear')}
            onPress={() => onChange('')}
          />
        )}
        {children}
      </View>
    </View>
  )
}

export const searchStyles = StyleSheet.create({
  box: {
    height: Math.min(ScreenHeight / 16, 52),
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 15,
    paddingEnd: 5,
    borderWidth: 1,
    borderRadius: 15,
    borderCurve: 'continuous',
    borderColor: AppColors.borderGray,
    backgroundColor: AppColors.backgroundGray,
  },
})

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
  focused: { borderColor: AppColors.outlineBlue },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', marginHorizontal: 10, fontSize: 16 },
})
