import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { Strip } from '../../shared/components/Strip'
import { Touchable } from '../../shared/components/Touchable'
import { radius, space } from '../../shared/theme'

type Props = {
  buttons: { id: number; text: string }[]
  /** Called for every press, and once for the chip that is active first. */
  onButtonPress: (id: number, text: string) => void
  /** The first chip where this is not given. */
  initialActiveButton?: number
}

/** A row of chips, one of which is active. */
export function FilterButtonsScrollableV2({ buttons, onButtonPress, initialActiveButton }: Props) {
  const [active, setActive] = useState(initialActiveButton || buttons[0]?.id)
  const start = useEffectEvent(() => {
    const first = buttons.find(({ id }) => id === active)
    if (first) onButtonPress(first.id, first.text)
  })
  useEffect(() => start(), [])

  return (
    <View role="tablist">
      <Strip gap={space.s}>
        {buttons.map(({ id, text }) => (
          <Touchable
            key={id}
            role="tab"
            aria-selected={id === active}
            onPress={() => {
              setActive(id)
              onButtonPress(id, text)
            }}
            style={[styles.chip, id === active && styles.active]}
          >
            <AppText bold={id === active} style={id === active ? styles.activeText : styles.text}>
              {text}
            </AppText>
          </Touchable>
        ))}
      </Strip>
    </View>
  )
}

const styles = StyleSheet.create({
  chip: {
    height: 38,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderRadius: radius.round,
    borderColor: AppColors.lightBlueBorder,
    backgroundColor: AppColors.white,
  },
  active: { borderColor: AppColors.lightBlue, backgroundColor: AppColors.lightBlue },
  text: { color: AppColors.textColor },
  activeText: { color: AppColors.white },
})
