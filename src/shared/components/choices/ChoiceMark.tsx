import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { ink } from '../../theme'

type Props = { isChosen: boolean; isGrey?: boolean; color?: string }

/** The mark of a radio button. Its parent handles the press and has the role "radio". */
export const ChoiceMark = ({ isChosen, isGrey, color: own }: Props) => {
  const color = own ?? (isChosen && !isGrey ? AppColors.outlineBlue : ink.muted)
  return (
    <View style={[styles.ring, { borderColor: color }]}>
      {isChosen && <View style={[styles.dot, { borderColor: color }]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.white,
  },
  // All border, whose colour contrast themes replace by a visible one.
  dot: { width: 10, height: 10, borderWidth: 5, borderRadius: 5 },
})
