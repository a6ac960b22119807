import Check from 'lucide/dist/esm/icons/check.mjs'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { Icon } from '../content/Icon'

/** A tick box to look at. What holds it takes the tap and has the role "checkbox". */
export const CheckMark = ({ isTicked, isWrong }: { isTicked: boolean; isWrong?: boolean }) => (
  <View style={[styles.box, isWrong && styles.wrong, isTicked && styles.ticked]}>
    {isTicked && <Icon of={Check} size={15} strokeWidth={3.5} color={AppColors.white} />}
  </View>
)

const styles = StyleSheet.create({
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
  wrong: { borderColor: AppColors.errorRed },
  ticked: { backgroundColor: AppColors.appBlue },
})
