import SlidersHorizontal from 'lucide/dist/esm/icons/sliders-horizontal.mjs'
import { useState } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { IconButton } from '../buttons/IconButton'
import { SearchBox } from './SearchBox'

type Props = {
  setSearchText?: (text: string) => void
  /** Called with the text when the typing ends. */
  onBlur?: (text: string) => void
  onFilterPress: () => void
  /** Some rows are hidden by the filter: its button is marked. */
  isFiltered?: boolean
  style?: StyleProp<ViewStyle>
}

/** A search field that keeps its own text and has a filter button. */
export function SearchFieldWithFilter({
  setSearchText,
  onBlur,
  onFilterPress,
  isFiltered,
  style,
}: Props) {
  const [text, setText] = useState('')
  const change = (next: string) => {
    setText(next)
    setSearchText?.(next)
  }
  return (
    <SearchBox
      value={text}
      onChange={change}
      onDone={onBlur}
      style={[{ marginHorizontal: 20, backgroundColor: AppColors.white }, style]}
    >
      <IconButton
        of={SlidersHorizontal}
        size={20}
        label={t('General.Filter')}
        isOn={isFiltered}
        color={isFiltered ? AppColors.white : undefined}
        style={isFiltered && styles.on}
        onPress={() => onFilterPress()}
      />
    </SearchBox>
  )
}

const styles = StyleSheet.create({
  on: { backgroundColor: ink.strong },
})
