import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../../shared/colors'
import { Touchable } from '../../../shared/components/buttons/Touchable'
import { AppText } from '../../../shared/components/content/AppText'
import { Icon, type Drawing } from '../../../shared/components/content/Icon'
import { ink, smooth, space } from '../../../shared/theme'

type Props = {
  /** Name of the group, for screen readers. */
  label: string
  tiles: readonly { value: string; text: string; icon?: Drawing }[]
  value: string
  onChange: (value: string) => void
  columns: 2 | 3
}

/** Radio group of tiles with icons. */
export const IconTiles = ({ label, tiles, value, onChange, columns }: Props) => (
  <View role="radiogroup" aria-label={label} style={styles.tiles}>
    {tiles.map((tile, index) => {
      const isChosen = tile.value === value
      const isFirst = !index && !tiles.some((other) => other.value === value)
      return (
        <Touchable
          key={tile.value}
          role="radio"
          aria-checked={isChosen}
          tabIndex={isChosen || isFirst ? 0 : -1}
          onPress={() => onChange(tile.value)}
          style={[styles.tile, { width: `${100 / columns}%` }]}
        >
          <View style={[styles.square, isChosen && styles.chosen]}>
            {tile.icon && (
              <Icon
                of={tile.icon}
                size={32}
                strokeWidth={1.75}
                color={isChosen ? AppColors.white : AppColors.outlineBlue}
              />
            )}
          </View>
          <AppText
            textAlign="center"
            bold={isChosen}
            color={isChosen ? AppColors.outlineBlue : ink.strong}
          >
            {tile.text}
          </AppText>
        </Touchable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.l },
  tile: { alignItems: 'center', gap: space.s, paddingHorizontal: space.xs },
  square: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ink.hairline,
    backgroundColor: ink.ticked,
    ...smooth(20),
  },
  chosen: { borderColor: AppColors.outlineBlue, backgroundColor: AppColors.outlineBlue },
})
