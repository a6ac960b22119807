import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { ink, radius, space } from '../../theme'
import { AppText } from '../content/AppText'
import { Strip } from '../content/Strip'
import { Touchable } from '../buttons/Touchable'

type Props<Id> = {
  buttons: readonly { id: Id; text: string }[]
  picked: Id
  /** Called on every press, also on the selected chip. */
  onPick: (id: Id) => void
}

/** A row of chips with one selected. */
export const FilterButtons = <Id extends number | string>({
  buttons,
  picked,
  onPick,
}: Props<Id>) => (
  <View role="tablist">
    <Strip gap={space.s} shown={buttons.findIndex(({ id }) => id === picked)}>
      {buttons.map(({ id, text }) => (
        <Touchable
          key={id}
          role="tab"
          aria-selected={id === picked}
          onPress={() => onPick(id)}
          style={[styles.chip, id === picked && styles.picked]}
        >
          <AppText bold={id === picked} style={id === picked ? styles.pickedText : styles.text}>
            {text}
          </AppText>
        </Touchable>
      ))}
    </Strip>
  </View>
)

const styles = StyleSheet.create({
  chip: {
    height: 38,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderRadius: radius.round,
    borderColor: ink.hairline,
    backgroundColor: AppColors.white,
  },
  picked: { borderColor: ink.strong, backgroundColor: ink.strong },
  text: { color: ink.soft },
  pickedText: { color: AppColors.white },
})
