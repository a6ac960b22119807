import Check from 'lucide/dist/esm/icons/check.mjs'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { useLook } from '../../look'
import { scale } from '../../screen'
import { ink, smooth } from '../../theme'
import { Icon } from '../content/Icon'

/** The mark of a check box. Its parent handles the press and has the role "checkbox". */
export function CheckMark({ isTicked, isWrong }: { isTicked: boolean; isWrong?: boolean }) {
  const isFilled = useLook() === 'filled'
  const skin = isFilled ? filled : outlined
  return (
    <View style={[styles.box, skin.box, isTicked && skin.ticked, isWrong && styles.wrong]}>
      {isTicked && (
        <Icon
          of={Check}
          size={isFilled ? scale(12) : 15}
          strokeWidth={3.5}
          color={isFilled ? AppColors.outlineBlue : AppColors.white}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  wrong: { borderColor: AppColors.errorRed },
})

const outlined = StyleSheet.create({
  box: {
    width: 25,
    height: 25,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: 'rgba(0,0,0,0.2)',
    backgroundColor: AppColors.paymentBGColor,
  },
  ticked: { backgroundColor: AppColors.appBlue },
})

const filled = StyleSheet.create({
  box: {
    width: scale(17),
    height: scale(17),
    borderWidth: 1.5,
    borderColor: ink.idle,
    ...smooth(5),
  },
  ticked: { borderColor: AppColors.outlineBlue, backgroundColor: ink.ticked },
})
