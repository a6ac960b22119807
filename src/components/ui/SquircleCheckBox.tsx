import { StyleSheet, View } from 'react-native'
import Check from 'lucide/dist/esm/icons/check.mjs'
import { AppColors } from '../../shared/colors'
import { Icon } from '../../shared/components/content/Icon'
import { scale } from '../../shared/screen'
import { ink, smooth } from '../../shared/theme'

/** A tick box to look at. What holds it and its label takes the tap and has the role "checkbox". */
export const SquircleCheckBox = ({ isChecked }: { isChecked: boolean }) => (
  <View style={[styles.box, isChecked && styles.ticked]}>
    {isChecked && (
      <Icon of={Check} size={scale(12)} strokeWidth={3.5} color={AppColors.outlineBlue} />
    )}
  </View>
)

const styles = StyleSheet.create({
  box: {
    width: scale(17),
    height: scale(17),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: ink.idle,
    ...smooth(5),
  },
  ticked: { borderColor: AppColors.outlineBlue, backgroundColor: ink.ticked },
})
