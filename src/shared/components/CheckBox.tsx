/*
 * A box with an optional title beside it. It keeps no state: a tap reports the opposite of
 * `selected`, and the tick changes once the owner passes the new value back.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Check from 'lucide/dist/esm/icons/check.mjs'
import { AppColors } from '../colors'
import { AppText } from './AppText'
import { Icon } from './Icon'
import { Touchable } from './Touchable'

type Props<Id> = {
  selected?: boolean
  /** Handed back to `onChange`. */
  id?: Id
  /**
   * Without an `id` the second argument is undefined, which fits the default type of `Id`.
   */
  onChange?: (selected: boolean, id: Id) => void
  title?: string
  /** What a tap on the title does, such as opening the terms it names. */
  onTitlePress?: () => void
  /** The box's name for screen readers where it has no title. */
  label?: string
  containerStyle?: StyleProp<ViewStyle>
}

export function CheckBox<Id = undefined>({
  selected = false,
  id,
  onChange,
  title,
  onTitlePress,
  label = title,
  containerStyle,
}: Props<Id>) {
  // `styles.top` follows `containerStyle`, so its top padding of 5 wins over a `paddingTop` from
  // the caller. The title lies outside the touchable box: tapping it runs `onTitlePress` and does
  // not tick the box.
  return (
    <View style={[styles.row, containerStyle, styles.top]}>
      <Touchable
        role="checkbox"
        aria-checked={selected}
        label={label}
        hitSlop={10}
        onPress={() => onChange?.(!selected, id as Id)}
        style={[styles.box, selected && styles.selected]}
      >
        {selected && <Icon of={Check} size={15} strokeWidth={3.5} color={AppColors.white} />}
      </Touchable>
      {!!title && (
        <AppText
          mh={10}
          style={styles.title}
          onPress={onTitlePress}
          role={onTitlePress ? 'link' : undefined}
        >
          {title}
        </AppText>
      )}
    </View>
  )
}

/**
 * The title may shrink, so a long one wraps beside the box instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
  top: { paddingTop: 5 },
  box: {
    width: 25,
    height: 25,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: 'rgba(0,0,0,0.2)',
    backgroundColor: AppColors.paymentBGColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: AppColors.appBlue },
  title: { flexShrink: 1 },
})
