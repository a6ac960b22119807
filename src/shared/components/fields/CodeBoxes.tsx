import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'

type Props = {
  length: number
  /** The characters in the boxes, such as `'*'.repeat(typed)` for a secret. */
  value: string
  /** Highlights the box for the next digit. */
  isFocused?: boolean
  style?: StyleProp<ViewStyle>
}

/** A box for each digit of a code. Hidden from screen readers, which read the input itself. */
export const CodeBoxes = ({ length, value, isFocused, style }: Props) => (
  <View aria-hidden style={[styles.row, style]}>
    {Array.from({ length }, (_, index) => (
      <View
        key={index}
        style={[
          styles.box,
          index <= value.length && styles.reached,
          isFocused && index === value.length && styles.next,
        ]}
      >
        <AppText
          bold={false}
          size="title"
          color={ink.strong}
          textAlign="center"
          // Fonts draw an asterisk near the top of the line.
          mt={value[index] === '*' ? 10 : 0}
        >
          {value[index]}
        </AppText>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: {
    // Digits run from left to right in Arabic too.
    direction: 'ltr',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: 6,
  },
  box: {
    width: 60,
    height: 60,
    flexShrink: 1,
    borderWidth: 2,
    borderRadius: 15,
    borderCurve: 'continuous',
    borderColor: AppColors.gray,
    justifyContent: 'center',
  },
  reached: { borderColor: AppColors.appBlue },
  next: { boxShadow: `0px 0px 0px 3px ${AppColors.secondaryAppBlue}` },
})
